// Reports are made by the names of presses: a press keeps its name whatever id tests find it by.
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Image } from 'react-native';
import { HouseIcon } from 'phosphor-react-native/src/icons/House';
import {
  CloseCircle,
  NavigationBar,
  STPopupMessage,
  STRowLabel,
  TSPopupMessage,
  WBottomSheetSelector,
  WConfirmModal,
  WFootTabs,
  WLogoutModal,
  WResultScreen,
  WTransactionSupport,
  WUpdateKycModal,
  WUpDownInput,
} from '@/libs/ui';
import type { RouteName } from '@/core/navigation';
import { recordedCalls } from '@/platform/recorded-calls';
import { connectBackend, signInAs } from '@/testing/backend';
import { draw } from '@/testing/draw';
import { openApp } from '@/testing/openApp';
import { nextTurn } from '@/testing/turns';
import { SCREENS } from './routes';

const pressedAs = async (area: Parameters<typeof fireEvent.press>[0]) => {
  const before = recordedCalls.length;
  await fireEvent.press(area);
  await nextTurn();
  const tap = recordedCalls.slice(before).find(({ values }) => values[0] === 'user_tap');
  return (tap?.values[1] as { button_id?: string } | undefined)?.button_id;
};

const nothing = () => undefined;
const tabs = [{ key: 'main', title: 'common.close', icon: HouseIcon }] as const;
const foot = { tabs, index: 0, onChangeIndex: nothing, testIDScreen: 'a' };
const question = { visible: true, title: '', description: '', onClose: nothing };

test.each<[string, () => ReactElement, Record<string, string>]>([
  [
    'WLogoutModal',
    () => <WLogoutModal isVisible />,
    { '.logout.touch_area': 'logout', '.cancel_logout.touch_area': 'cancel_logout' },
  ],
  [
    'WUpdateKycModal',
    () => <WUpdateKycModal isVisible onCloseModal={nothing} />,
    { '.update.touch_area': 'update' },
  ],
  [
    'WConfirmModal',
    () => <WConfirmModal visible accessibilityLabel="go" leftId="stay" rightId="leave" />,
    { '.back.touch_area': 'stay', '.go.touch_area': 'leave' },
  ],
  [
    'WConfirmModal without names',
    () => <WConfirmModal visible accessibilityLabel="go" />,
    { '.back.touch_area': '.back.touch_area', '.go.touch_area': '.go.touch_area' },
  ],
  [
    'TSPopupMessage',
    () => <TSPopupMessage {...question} hasCloseButton closeTapId="close-modal" />,
    { close: 'close-modal' },
  ],
  [
    'STPopupMessage',
    () => <STPopupMessage {...question} buttonLabel="OK" onPressButton={nothing} buttonTapId="try_again" />,
    { 'button-popup': 'try_again', close: 'close' },
  ],
  [
    'WUpDownInput',
    () => <WUpDownInput value={1} testIDScreen="a" />,
    { 'a.decrease.touch_area': 'decrease', 'a.increase.touch_area': 'increase' },
  ],
  [
    'WBottomSheetSelector without a name',
    () => <WBottomSheetSelector accessibilityLabel="choose-bank" testIDScreen="a" />,
    { 'a.choose-bank.touch_area': 'a.choose-bank.touch_area' },
  ],
  ['WFootTabs', () => <WFootTabs {...foot} tapId="change-tab" />, { 'a.main.touch_area': 'change-tab' }],
  ['WFootTabs without a name', () => <WFootTabs {...foot} />, { 'a.main.touch_area': 'a.main.touch_area' }],
  [
    'NavigationBar',
    () => <NavigationBar backId="go-back" onBack={nothing} testIDScreen="a" />,
    { 'a.center_nav_bar_back.touch_area': 'go-back' },
  ],
  [
    'WResultScreen',
    () => <WResultScreen onClose={nothing} closeTapId="back" testIDScreen="a" />,
    { 'a.close.touch_area': 'back' },
  ],
  [
    'CloseCircle',
    () => <CloseCircle tapId="close" onPress={nothing} testIDScreen="a" />,
    { 'a.close.touch_area': 'close' },
  ],
  ['WTransactionSupport', () => <WTransactionSupport tapId="Chat" testID="a" />, { a: 'Chat' }],
])('%s', async (_, part, names) => {
  await draw(part());
  for (const [id, name] of Object.entries(names)) expect(await pressedAs(screen.getByTestId(id))).toBe(name);
});

test('a stock row', async () => {
  await draw(<STRowLabel label="Giá" isTooltip tooltipId="show-tool-tip" openTooltip={nothing} />);
  expect(await pressedAs(screen.getByRole('button'))).toBe('show-tool-tip');
});

beforeAll(async () => {
  // Pictures can't be measured here, and some screens ask as soon as they know theirs.
  jest.spyOn(Image, 'getSize').mockImplementation(nothing);
  connectBackend();
  await signInAs('invested');
});

test.each<[RouteName, string, string]>([
  [
    'ContractIntroductionScreen',
    'contract_introduction_screen.close.touch_area',
    'contract_introduction_screen.close.touch_area',
  ],
  ['ISHome', 'is_home.management_tab.touch_area', 'is_home.change-tab.touch_area'],
  ['OnboardingExperienceScreen', 'onboarding_experience_screen.skip.touch_area', 'skip'],
  ['ReferralScreen', 'referral_screen.go-to-referral-policy.touch_area', 'go-to-referral-policy'],
  ['ZaloIntroScreen', 'zalo_intro_screen.close.touch_area', 'zalo_intro_screen.close.touch_area'],
  ['ForgotPinCodeScreen', 'forgot_pin_code_screen.phone-method.touch_area', 'phone-method'],
  [
    'GSAccessPhoneBookGuideScreen',
    'gs_access_phone_book_guide_screen.close.touch_area',
    'gs_access_phone_book_guide_screen.close-modal.touch_area',
  ],
  [
    'GSInactiveScreen',
    'gs_inactive_screen.go-to-flexile-saving.touch_area',
    'gs_inactive_screen.go-to-flexile-saving.touch_area',
  ],
  [
    'GSInviteFriendSuccessScreen',
    'gs_invite_friend_success_screen.close.touch_area',
    'gs_invite_friend_success_screen.back.touch_area',
  ],
  ['PolicyScreen', 'policy_screen.center_nav_bar_back.touch_area', 'go-back'],
  [
    'UpdateAddressScreen',
    'update_address_screen.choose-city.touch_area',
    'update_address_screen.choose-city.touch_area',
  ],
  ['UpgradePinCodeVerifyScreen', 'upgrade_pin_code_verify_screen.forgot_pin.touch_area', 'forgot_pin'],
  [
    'FSWithdrawInputPinCodeScreen',
    'verify_pin_screen.forgot_pin.touch_area',
    'verify_pin_screen.forgot_pin.touch_area',
  ],
])('%s', async (name, id, tapName) => {
  await openApp({ routes: { [name]: SCREENS[name] }, open: [['HomeTabBar'], [name]] });
  expect(await pressedAs(await screen.findByTestId(id))).toBe(tapName);
});
