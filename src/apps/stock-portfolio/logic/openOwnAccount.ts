import { handleLogicAfterCreateFrsAccount, openFRSAccount, stockCreateFRSAccountFlow } from '@/core/stock';

const fromScreen = 'STPortfolioScreen';

/** Leads through the terms of the own account, and opens it for whoever agrees. */
export const openOwnAccount = () =>
  stockCreateFRSAccountFlow.start({
    fromScreen,
    onAgree: async ({ email }) => {
      if (await openFRSAccount(email)) await handleLogicAfterCreateFrsAccount({ fromScreen });
    },
  });
