import { navigate, type RouteName } from '../navigation';
import { setInitialUrl, store } from '../state';
import { setGroupPid, setInviterUid } from '../state/slices/onboarding';
import { saveReferralCode } from '../state/slices/auth';
import { t } from '../texts';
import { showError } from '../toast';
import { openAppLink } from './appLinks';
import { FIREBASE_DOMAIN } from './constants';
import { followLink } from './followLink';
import { openers } from './openers';

const REFERRAL = 'ref-code';
/** Messengers add words of their own to a link that is shared: they aren't part of the code. */
const REFERRAL_CODE = /ref-code=([^?&#]*)/;
const GROUP = 'group-savings';
export const GIFT = 'gift-sa';

/** Screens that a referral link must not take the customer away from. */
const KEEPING_REFERRALS_OUT: readonly string[] = [
  'GSDetailScreen',
  'GSThumbnailInvitationScreen',
  'GSDepositGuideScreen',
  'GSConfirmDepositScreen',
  'GSGroupFriendsSelectionScreen',
  'GSCreateGroupScreen',
  'GSInviteFriendToGroupScreen',
  'GSPaymentInfoScreen',
  'GSActiveGroupDetailsScreen',
  'GSConfirmWithdrawScreen',
  'GSCreateGroupSuccessScreen',
  'GSAccessPhoneBookGuideScreen',
  'GSTransactionResultScreen',
  'GSJoinGroupByInvitationScreen',
  'GSHomeScreen',
  'GSInactiveScreen',
  'FindReferralCodeScreen',
];
const KEEPING_OTHERS_OUT: readonly string[] = ['ReferrerReferralScreen', 'ReferralByLinkScreen'];

const referralScreen = (): RouteName => {
  const { user } = store.getState();
  if (user?.referred_code) return 'ReferrerReferralScreen';
  return user?.status === 'invested' ? 'HomeScreen' : 'ReferralByLinkScreen';
};

const openReferral = (url: string) => {
  const [, code] = REFERRAL_CODE.exec(url) ?? [];
  if (code === undefined) return;
  store.dispatch(saveReferralCode({ refCode: code, fromDeepLink: true }));
  const screen = referralScreen();
  navigate(screen);
  if (screen === 'HomeScreen') showError(t('referer_from_deeplink.not_apply_for_invested'));
};

const openGroupInvitation = (url: string) => {
  const parts = url.replace(FIREBASE_DOMAIN, '').split('/');
  const [, , groupPid = '', inviter = ''] = parts;
  store.dispatch(setGroupPid(groupPid));
  store.dispatch(setInviterUid(inviter.split('?')[0] ?? ''));
  void followLink(() => openers.groupSaving(parts, 'direct'));
};

/** Opens the claim of the gift that the link names. */
export const goToGiftSA = (url: string): void => {
  const [id = ''] = url.replace(`${FIREBASE_DOMAIN}/${GIFT}/`, '').split(/[/?]/);
  navigate('GiftReceiveIntroScreen', { ids: [id], fromDeeplink: true });
};

/** Routes a dynamic link by its form: a referral, an invitation into a group, a gift, or a link of the app inside. */
export const dynamicLinkParser = (url: string): void => {
  if (url.includes(REFERRAL)) openReferral(url);
  else if (url.includes(GROUP)) openGroupInvitation(url);
  else if (url.includes(GIFT)) goToGiftSA(url);
  else openAppLink(url.replace(`${FIREBASE_DOMAIN}/link=`, ''));
};

/** Opens a dynamic link, unless the current screen already deals with what it is about. */
export const handleDynamicLink = (url: string): void => {
  store.dispatch(setInitialUrl({ url: '' }));
  const keepingOut = /ref-code=\w/.test(url) ? KEEPING_REFERRALS_OUT : KEEPING_OTHERS_OUT;
  if (!keepingOut.includes(store.getState().navigator.currentScreen)) dynamicLinkParser(url);
};
