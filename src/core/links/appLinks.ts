import { Config } from '../config';
import { STOCK_DEEP_LINK_CATEGORY } from '../constants';
import { findKyc } from '../kyc';
import { store } from '../state';
import {
  AdsEndPoint,
  Category,
  FRESH_CHAT_DEEP_LINK,
  GroupSavingEndpoint,
  InsuranceEndPoint,
  KafiEndpoint,
  LoyaltyStoreEndpoint,
  ONBOARDING_NAVIGATION_LINK,
  TermSavingEndPoint,
  withoutPrefix,
} from './constants';
import { followLink } from './followLink';
import { openers } from './openers';
import { openScreen, type Screen } from './openScreen';
import { handleStockDeepLink } from './stockLinks';
import { showChat } from './supportChat';

interface AppLink {
  /** The parts after the category. */
  parts: string[];
  /** The query with its "?", or "". */
  query: string;
}

type ScreenOf = (link: AppLink) => Screen | undefined;

const ID = /^[\w-]+$/;
const idIn = (part: string | undefined) => (part && ID.test(part) ? part : undefined);

/** A screen that needs the id which stands in the link. */
const detail =
  (name: Screen[0], parameter: string, more?: object): ScreenOf =>
  ({ parts }) => {
    const id = idIn(parts[0]);
    return id ? [name, { [parameter]: id, ...more }] : undefined;
  };

const always =
  (...screen: Screen): ScreenOf =>
  () =>
    screen;

/** What a table holds under a name from outside. */
const find = <Value>(table: Partial<Record<string, Value>>, name: string) =>
  Object.hasOwn(table, name) ? table[name] : undefined;

/** The screens of a category by the part after it. */
const bySubPath =
  (screens: Partial<Record<string, ScreenOf>>, other?: ScreenOf): ScreenOf =>
  (link) => {
    const [endpoint = '', ...parts] = link.parts;
    return (find(screens, endpoint) ?? other)?.({ ...link, parts });
  };

/** Whose pages and documents a link may show inside the app. */
const OWN_SITES = [Config.WEB_SITE, Config.STATIC_IMAGE_HOST, Config.RN_CDN, Config.RN_SEPARATED_CDN]
  .filter(Boolean)
  .map((site) => site.replace(/\/*$/, '/'));

/** What customers have sent stands on our servers, and is no page of ours, however its address is written. */
const isUpload = (address: string) => {
  try {
    const path = decodeURIComponent(address.split(/[?#]/)[0]!);
    return /[\\/]uploads[\\/]/i.test(path.replace(/\s/g, ''));
  } catch {
    return true;
  }
};

const ownAddress = ({ parts, query }: AppLink) => {
  const path = parts.join('/');
  const address = path + query;
  // A site's front page may come without the "/" at its end.
  const isOwn = OWN_SITES.some((site) => `${path}/`.startsWith(site));
  return isOwn && !isUpload(address) ? address : undefined;
};

const page =
  (name: Screen[0], parameter: string): ScreenOf =>
  (link) => {
    const address = ownAddress(link);
    return address ? [name, { [parameter]: address }] : undefined;
  };

const here = () => store.getState().navigator.currentScreen;

const SCREENS: Partial<Record<string, ScreenOf>> = {
  [Category.Home]: always('HomeScreen'),
  [Category.Register]: always('HomeScreen'),
  [Category.Portfolio]: always('PortfolioScreen'),
  [Category.Saving]: always('SavingsHomeScreen'),
  [Category.FSTransactionDetail]: detail('FSTransactionDetailScreen', 'depositWithdrawId'),
  [Category.TermSaving]: bySubPath(
    {
      [TermSavingEndPoint.Portfolio]: always('SavingPortfolioScreen'),
      [TermSavingEndPoint.Deposit]: always('TSSavingInputScreen', { source: 'deeplink' }),
      [TermSavingEndPoint.TSDeposit]: detail('TSSavingInputScreen', 'productPid', { source: 'deeplink' }),
      [TermSavingEndPoint.Transactions]: (link) =>
        detail('TSTransactionDetailScreen', 'id')(link) ?? ['TSHomeScreen'],
      [TermSavingEndPoint.AccountDetail]: detail('TSAccountDetailScreen', 'id'),
    },
    always('TSHomeScreen'),
  ),
  [Category.TSSpecialProduct]: detail('TSProductIntroScreen', 'productPid'),
  [Category.Kafi]: bySubPath(
    {
      [KafiEndpoint.ACCOUNT_APPROVED]: always('SavingsKafiOpenAccountResultScreen', { status: 'success' }),
      [KafiEndpoint.ACCOUNT_REJECTED]: always('SavingsKafiOpenAccountResultScreen', { status: 'failed' }),
      [KafiEndpoint.CONTRACT_DETAIL]: detail('SavingsKafiContractDetailScreen', 'contractId'),
      [KafiEndpoint.TRANSACTION_DETAIL]: detail('SavingsKafiTransactionDetailScreen', 'transactionId'),
      [KafiEndpoint.WITHDRAW_RESULT]: detail('SavingsKafiTransactionDetailScreen', 'transactionId'),
      [KafiEndpoint.SELECT_DEPOSIT_PRODUCT]: () => ['SavingsSelectProducts', { fromScreen: here() }],
    },
    always('SCLendingHomeScreen'),
  ),
  [Category.MFAccount]: (link) =>
    detail('MFAccountDetailScreen', 'accountId')(link) ?? ['MFAccountListingScreen'],
  [Category.MFDetail]: detail('MFDetailScreen', 'id', { fromSection: 'deeplink' }),
  [Category.MFOrderSuccess]: detail('MFBuyOrderDetailScreen', 'orderId'),
  [Category.MFBuyDetail]: detail('MFBuyOrderDetailScreen', 'orderId'),
  [Category.MFSellDetail]: detail('MFSellOrderDetailScreen', 'orderId'),
  [Category.MFDCBuyDetail]: detail('MFDCBuyOrderDetailScreen', 'orderId'),
  [Category.MFDCSellDetail]: detail('MFDCSellOrderDetailScreen', 'orderId'),
  [Category.MFOpenDCAccount]: () => ['MFOpenDCAccountIntroduce', { fromScreen: here() }],
  [Category.Insurance]: bySubPath(
    { [InsuranceEndPoint.PolicyDetail]: detail('ISUserPolicyDetail', 'policyId') },
    always('ISHome', { tab: 'product' }),
  ),
  [Category.Ads]: bySubPath({ [AdsEndPoint.Detail]: detail('AdsDetailScreen', 'campaign_id') }),
  [Category.Banner]: page('BannerDetailScreen', 'url'),
  [Category.PDFViewer]: page('PDFViewerScreen', 'uri'),
  [Category.Blog]: (link) => (link.parts.length ? detail('BlogScreen', 'slug')(link) : ['BlogScreen']),
  [Category.MaveloIntro]: always('AboutAppScreen'),
  [Category.Reward]: always('GiftScreen'),
  [Category.Referral]: always('ReferralScreen'),
  [Category.UpdateProfile]: always('UserProfileScreen'),
  [Category.PendingPayment]: always('PendingPaymentListingScreen'),
  [Category.BankTransfer]: always('BankTransferInstructionScreen'),
  [Category.ProductComparison]: always('ProductComparisonScreen'),
  [Category.ProductListing]: always('OnboardingSelectProductScreen'),
  [Category.StartRecommendation]: always('OnboardingRecommendationStep1Screen'),
  [Category.OnboardingSavingDeposit]: always('TSSavingInputScreen', { source: 'on_board', quickFlow: true }),
  [Category.OnboardingMutualFundBuy]: always('OnboardingMFCategoryScreen'),
  [Category.OnboardingStockBuy]: always('OnboardingStockCategoryScreen'),
  [Category.OnBoardingFSDeposit]: always('DepositFSFlowScreen'),
  [Category.TierIncreased]: always('TierAhaScreen', { variant: 'increased' }),
  [Category.TierDecreased]: always('TierAhaScreen', { variant: 'decreased' }),
  [Category.TierTrialEnd]: always('TierAhaScreen', { variant: 'end_trial' }),
  [Category.LoyaltyStore]: bySubPath(
    { [LoyaltyStoreEndpoint.MY_GIFTS]: always('TierLoyaltyStoreScreen', { tab: 'history' }) },
    always('TierLoyaltyStoreScreen', { tab: 'store' }),
  ),
  [Category.AINews]: always('CommChatListScreen'),
  [Category.AIChat]: always('AIChatOnboardingScreen'),
};

const openGroup = ({ parts, query }: AppLink) => {
  const [endpoint, , , inviter] = parts;
  if (endpoint !== GroupSavingEndpoint.Campaigns && !parts[1]) return openScreen('GSHomeScreen');
  if (inviter === undefined) return followLink(() => openers.groupSaving(parts, 'notification'));
  return followLink(() => openers.groupSaving([...parts.slice(0, 3), inviter + query], 'link'));
};

const openGift = ({ parts }: AppLink) => {
  const id = idIn(parts.at(-1));
  if (id) void followLink(() => openers.gift(id));
  else openScreen('GiftHomeScreen');
};

const ACTIONS: Partial<Record<string, (link: AppLink) => unknown>> = {
  [FRESH_CHAT_DEEP_LINK]: () => showChat(),
  [Category.OpenChat]: () => showChat(),
  [Category.KYC]: () => followLink(findKyc),
  [ONBOARDING_NAVIGATION_LINK]: () => openers.onboarding(),
  [Category.GroupSavings]: openGroup,
  [Category.Gifting]: openGift,
};

/** The link without its query where an advertisement added that. */
export const formatFBAdDeepLink = (link: string): string =>
  /target_url|pdf-viewer/.test(link) ? (link.split('?')[0] ?? '') : link;

const STOCK_CATEGORIES: readonly string[] = Object.values(STOCK_DEEP_LINK_CATEGORY);

const PSEUDO_LINKS: readonly string[] = [FRESH_CHAT_DEEP_LINK, ONBOARDING_NAVIGATION_LINK];

/** Opens the screen that a link with the app's scheme names; does nothing for one that it doesn't know. */
export const openAppLink = (link: string): void => {
  const target = PSEUDO_LINKS.includes(link) ? link : withoutPrefix(formatFBAdDeepLink(link));
  if (!target) return;
  const [path = '', ...query] = target.split('?');
  const [category = '', ...parts] = path.replace(/\/+$/, '').split('/');
  if (STOCK_CATEGORIES.includes(category)) return handleStockDeepLink(path);
  const appLink = { parts, query: query.length ? `?${query.join('?')}` : '' };
  const screen = find(SCREENS, category)?.(appLink);
  if (screen) openScreen(...screen);
  else find(ACTIONS, category)?.(appLink);
};
