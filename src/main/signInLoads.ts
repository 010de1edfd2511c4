// What each product area loads when a customer has signed in. Its code comes with the first sign-in.
import { initGetGiftProductEnableFlag } from '@/apps/gift/logic/productSwitch';
import { fetchInsuranceAccesibility, fetchInsuranceData } from '@/core/insurance';
import { initNotifications } from '@/core/notifications';
import { getOnboardingProduct } from '@/core/onboarding';
import { initMaveloLocalProducts, initMaveloProducts, initPartners, initPortfolio } from '@/core/portfolio';
import {
  getSavingPortfolioNonInvestedContent,
  initFS,
  initGetGSProductEnableFlag,
  initGetTsProductEnableFlag,
} from '@/core/savings';
import {
  checkRodizoFeatureWhitelist,
  checkRodizoWithdrawalWhitelist,
  fetchRodizoLogin,
} from '@/core/securities';
import { onSignedIn } from '@/core/session';
import { initStockAccounts } from '@/core/stock';
import { initGetCustomerTieringEnableFlag } from '@/core/tier';

const community = () => import('@/apps/community/logic/start');

export const registerSignInLoads = () => {
  onSignedIn('portfolio', initPortfolio);
  // A link may open in place of what else would read it.
  onSignedIn('first product', getOnboardingProduct);
  onSignedIn('notifications', initNotifications);
  onSignedIn('product catalogue', initMaveloProducts);
  onSignedIn('products of the home tab', initMaveloLocalProducts);
  onSignedIn('flexible savings', initFS);
  onSignedIn('savings and funds at the partners', initPartners);
  onSignedIn('stock accounts', initStockAccounts);
  onSignedIn('login at the securities partner', fetchRodizoLogin);
  onSignedIn('withdrawals at the securities partner', () => checkRodizoWithdrawalWhitelist());
  onSignedIn('features of the securities partner', () => checkRodizoFeatureWhitelist());
  onSignedIn('insurance on sale', fetchInsuranceData);
  onSignedIn('access to insurance', (user) => fetchInsuranceAccesibility(user?.id));
  onSignedIn('term savings switch', initGetTsProductEnableFlag);
  onSignedIn('group savings switch', initGetGSProductEnableFlag);
  onSignedIn('gifts switch', initGetGiftProductEnableFlag);
  onSignedIn('tier switch', initGetCustomerTieringEnableFlag);
  onSignedIn('texts of savings without a balance', getSavingPortfolioNonInvestedContent);
  onSignedIn('community', async (user) => (await community()).startCommunity(user));
  onSignedIn('assistant in the chat app', async (user) => (await community()).startAssistant(user));
};
