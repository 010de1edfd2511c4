import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { setGroupPid } from '@/core/state/slices/onboarding';
import { seededCustomers } from '../../../backend/index';
import { getUserSourceInfo } from '@/core/onboarding/firstRun';
import { forgetCustomer, store } from '@/core/state';
import { updateCustomerTieringEnableFlag } from '@/core/state/slices/userTier';
import * as phoneBook from '@/platform/contacts';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { referralRoutes } from './routes';
import './screens/FindReferralCodeScreen';
import './screens/InputReferralCodeScreen';
import './screens/ReferrerScreen';

const { premium, new: newcomer } = seededCustomers;
const FRIEND = 'Đặng Ngọc Lan ở lớp cũ';
const OTHERS = [
  'HomeTabBar',
  'ProductTypeSelectionScreen',
  'GSJoinGroupByInvitationScreen',
  'TierTrialScreen',
];
/** What comes next lies below the rank that a friend's code lets the customer try. */
const TRIAL = ['ProductTypeSelectionScreen', 'TierTrialScreen'];

let backend: ReturnType<typeof connectBackend>;

const begin = async (name: string, params?: object) => {
  store.dispatch(forgetCustomer());
  store.dispatch(updateCustomerTieringEnableFlag(true));
  backend = connectBackend();
  await signInAs('new');
  await openApp({ routes: referralRoutes, open: [['HomeTabBar'], [name, params]], others: OTHERS });
};
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const ends = (...screens: string[]) =>
  waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', ...screens]));
const referredCode = () => backend.store.customers.get(newcomer.id)!.referred_code;
const isSent = (operation: string) => backend.sent.some(({ body }) => body.includes(operation));

const allow = (answer: PermissionStatus) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(answer);
  jest.spyOn(permissions, 'request').mockResolvedValue(answer);
  jest.spyOn(phoneBook, 'readContacts').mockResolvedValue([
    { id: '1', name: FRIEND, phoneNumbers: [premium.phone] },
    { id: '2', name: 'Tôi', phoneNumbers: [newcomer.phone] },
    { id: '3', name: 'Người lạ', phoneNumbers: ['0977000111'] },
  ]);
};
afterEach(() => jest.restoreAllMocks());

test('who invited the customer is found in the phone book, confirmed, and leads on to the products', async () => {
  allow('granted');
  await begin('FindReferralCodeScreen');
  await press('Tìm trong danh bạ');
  await screen.findByText('Đặng Ngọc Lan ở l...');
  expect(screen.queryByText('Người lạ')).toBeNull();
  expect(screen.queryByText('Tôi')).toBeNull();
  await press('Chọn');
  await screen.findByText(premium.name);
  // A press on the answer that stands changes it, too.
  await fireEvent.press(screen.getByTestId('referrer_screen.share_info_friend_yes.touch_area'));
  // Whoever was never asked shares more than whoever shares nothing: the answer has to arrive.
  backend.control.faults.add({ kind: 'unreachable', operation: 'create_user_share_permission', times: 1 });
  await press('Tiếp tục');
  await settled(backend);
  expect(isSent('apply_referral_code')).toBe(false);
  await press('Tiếp tục');
  await ends('FindReferralCodeScreen', 'ReferrerScreen', ...TRIAL);
  expect(referredCode()).toBeTruthy();
  expect(store.getState().user?.referred_code).toBe(referredCode());
  expect(backend.sent.find(({ body }) => body.includes('share_permission'))?.body).toContain(
    '{"know_friend_investment":true,"share_my_investment":false}',
  );
  expect(await getUserSourceInfo()).toMatchObject([{ source: 'referral' }]);
});

test('a phone book that could not be sent is not called empty', async () => {
  allow('granted');
  await begin('FindReferralCodeScreen');
  backend.control.faults.add({ kind: 'failing', operation: 'create_user_contacts', times: 1 });
  await press('Tìm trong danh bạ');
  await screen.findByText('Chưa tải được danh bạ');
  await press('Thử lại');
  await screen.findByText('Đặng Ngọc Lan ở l...');
});

test('without the phone book a code can still be typed', async () => {
  allow('blocked');
  await begin('FindReferralCodeScreen');
  await press('Tìm trong danh bạ');
  await screen.findByText('Chưa xem được danh bạ');
  await press('Nhập mã giới thiệu');
  await ends('FindReferralCodeScreen', 'InputReferralCodeScreen');
});

describe('a typed code', () => {
  const type = async (code: string) => {
    const field = await screen.findByPlaceholderText('Mã giới thiệu');
    await fireEvent.changeText(field, code);
    return field;
  };

  const goesOn = () => screen.getByTestId('input_referral_code_screen.continue.touch_area');

  test('is applied as it was checked, never as it was changed since', async () => {
    await begin('InputReferralCodeScreen');
    await fireEvent(await type(newcomer.phone), 'blur');
    await screen.findByText('Đây là mã giới thiệu của chính bạn.');
    await fireEvent(await type(premium.phone), 'submitEditing');
    await waitFor(() => expect(goesOn()).toBeEnabled());
    expect(screen.queryByText('Đây là mã giới thiệu của chính bạn.')).toBeNull();
    await type('0999');
    expect(goesOn()).toBeDisabled();

    await fireEvent(await type(premium.phone), 'blur');
    await waitFor(() => expect(goesOn()).toBeEnabled());
    await press('Tiếp tục');
    await ends('InputReferralCodeScreen', ...TRIAL);
    expect(referredCode()).toBe(premium.phone);
  });

  test('that is applied leads on although nobody says whose it is', async () => {
    await begin('InputReferralCodeScreen');
    await fireEvent(await type(premium.phone), 'blur');
    await waitFor(() => expect(goesOn()).toBeEnabled());
    const name = backend.holdAnswer({ operation: 'get_referrer' });
    await press('Tiếp tục');
    await ends('InputReferralCodeScreen', ...TRIAL);
    name.answer();
  });

  test('that could not be checked is left alone once the customer has gone on', async () => {
    await begin('InputReferralCodeScreen');
    backend.control.faults.add({ kind: 'unreachable', operation: 'validate_referral_code_v2' });
    const checks = () => backend.sent.filter(({ body }) => body.includes('validate_referral_code_v2')).length;
    const foldKeyboard = () => act(async () => DeviceEventEmitter.emit('keyboardDidHide'));
    await type(premium.phone);
    await foldKeyboard();
    await settled(backend);
    expect(checks()).toBe(1);
    await press('Bỏ qua');
    await ends('InputReferralCodeScreen', 'ProductTypeSelectionScreen');
    await foldKeyboard();
    await settled(backend);
    expect(checks()).toBe(1);
  });

  test('that can’t be applied keeps the customer there; without one they go on', async () => {
    await begin('InputReferralCodeScreen');
    backend.control.faults.add({ kind: 'failing', operation: 'apply_referral_code' });
    await fireEvent(await type(premium.phone), 'blur');
    await waitFor(() => expect(goesOn()).toBeEnabled());
    await press('Tiếp tục');
    await waitFor(() => expect(isSent('apply_referral_code')).toBe(true));
    await ends('InputReferralCodeScreen');
    await press('Bỏ qua');
    await ends('InputReferralCodeScreen', 'ProductTypeSelectionScreen');
  });
});

test('who was invited into a group goes there next', async () => {
  await begin('ReferrerScreen', { code: 'nobody', phone: '0977000111' });
  store.dispatch(setGroupPid('group-1'));
  await screen.findByText('Mã của người này không dùng được.');
  await screen.findByText('0977000111');
  await press('Tiếp tục');
  await ends('ReferrerScreen');
  await fireEvent.press(screen.getByTestId('referrer_screen.close.touch_area'));
  await ends('ReferrerScreen', 'GSJoinGroupByInvitationScreen');
});
