import { contractRoutes } from '@/apps/account/contractRoutes';
import { pinRoutes } from '@/apps/account/pinRoutes';
import { accountRoutes } from '@/apps/account/routes';
import { communityRoutes } from '@/apps/community/routes';
import { onboardingRoutes } from '@/apps/onboarding/routes';
import { onboardingV2Routes } from '@/apps/onboarding-v2/routes';
import { flexibleSavingRoutes } from '@/apps/flexible-saving/routes';
import { giftRoutes } from '@/apps/gift/routes';
import { groupSavingRoutes } from '@/apps/group-saving/routes';
import { homeTabBarRoutes } from '@/apps/home-tab-bar/routes';
import { fundPartnerRoutes } from '@/apps/fund-partner/routes';
import { insuranceRoutes } from '@/apps/insurance/routes';
import { kycRoutes } from '@/apps/kyc/routes';
import { mutualFundRoutes } from '@/apps/mutual-fund/routes';
import { partnerSavingsRoutes } from '@/apps/partner-savings/routes';
import { profileRoutes } from '@/apps/profile/routes';
import { realEstateRoutes } from '@/apps/real-estate/routes';
import { referralRoutes } from '@/apps/referral/routes';
import { savingsHomeRoutes } from '@/apps/savings/homeRoutes';
import { savingsPaymentRoutes } from '@/apps/savings/paymentRoutes';
import { savingsRoutes } from '@/apps/savings/routes';
import { securitiesRoutes } from '@/apps/securities/routes';
import { stockDetailRoutes } from '@/apps/stock/detailRoutes';
import { stockHomeRoutes } from '@/apps/stock/homeRoutes';
import { securitiesAccountsRoutes } from '@/apps/securities-accounts/routes';
import { stockFollowRoutes } from '@/apps/stock-follow/routes';
import { stockGiftRoutes } from '@/apps/stock-gift/routes';
import { stockBrokerRoutes } from '@/apps/stock-broker/routes';
import { stockOrdersRoutes } from '@/apps/stock-orders/routes';
import { stockMarketRoutes } from '@/apps/stock/marketRoutes';
import { stockPortfolioRoutes } from '@/apps/stock-portfolio/routes';
import { stockThemesRoutes } from '@/apps/stock-themes/routes';
import { stockTransfersRoutes } from '@/apps/stock-transfers/routes';
import { termSavingRoutes } from '@/apps/term-saving/routes';
import { tierRoutes } from '@/apps/tier/routes';
import { walletModeRoutes } from '@/apps/wallet-mode/routes';
import type { RouteName, RouteTable } from '@/core/navigation';
import { wealthTexts } from '@/libs/ui/texts/wealth';
import { sharedRoutes } from '@/screens/routes';

const TABLE: RouteTable = {
  ...sharedRoutes,
  ...pinRoutes,
  ...accountRoutes,
  ...contractRoutes,
  ...kycRoutes,
  ...onboardingRoutes,
  ...onboardingV2Routes,
  ...homeTabBarRoutes,
  ...communityRoutes,
  ...profileRoutes,
  ...referralRoutes,
  ...savingsRoutes,
  ...savingsPaymentRoutes,
  ...savingsHomeRoutes,
  ...flexibleSavingRoutes,
  ...termSavingRoutes,
  ...partnerSavingsRoutes,
  ...groupSavingRoutes,
  ...giftRoutes,
  ...fundPartnerRoutes,
  ...insuranceRoutes,
  ...mutualFundRoutes,
  ...tierRoutes,
  ...realEstateRoutes,
  ...stockHomeRoutes,
  ...stockPortfolioRoutes,
  ...securitiesAccountsRoutes,
  ...stockBrokerRoutes,
  ...stockOrdersRoutes,
  ...stockDetailRoutes,
  ...stockFollowRoutes,
  ...stockGiftRoutes,
  ...stockMarketRoutes,
  ...stockThemesRoutes,
  ...stockTransfersRoutes,
  ...securitiesRoutes,
  ...walletModeRoutes,
};

/** The screen of a route. The kit's texts about products come before it. */
export const loadScreen = async (name: RouteName) => {
  await wealthTexts.load();
  return TABLE[name]!;
};
