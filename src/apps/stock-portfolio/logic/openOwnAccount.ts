import { openFRSAccount, stockCreateFRSAccountFlow } from '@/core/stock';

/** Leads through the terms of the own account, and opens it for who agrees. */
export const openOwnAccount = () =>
  stockCreateFRSAccountFlow.start({
    fromScreen: 'STPortfolioScreen',
    onAgree: ({ email }) => void openFRSAccount(email, {}),
  });
