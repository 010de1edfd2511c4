import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { saveReferralCode } from '@/core/state/slices/auth';
import { seededCustomers } from '../../../backend/index';
import { deactivate } from '../../../backend/profile/accounts';
import { applyCode } from '../../../backend/referral/codes';
import { grantReward } from '../../../backend/savings/rewards';
import { forgetCustomer, saveAppSetting, store } from '@/core/state';
import { dayjs } from '@/core/utils';
import * as phoneBook from '@/platform/contacts';
import { permissions } from '@/platform/permissions';
import { recordedCalls } from '@/platform/recorded-calls';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { nextTurn } from '@/testing/turns';
import { searchContacts, unregisteredOf } from './logic/contacts';
import { smsLink } from './logic/invitation';
import { expiryOf, getDevidendCode, reclaimOf } from './logic/rewards';
import { referralRoutes } from './routes';
import './screens/GiftScreen';
import './screens/ReferralByCodeScreen';
import './screens/ReferralByLinkScreen';
import './screens/ReferralScreen';
import './screens/ReferrerReferralScreen';

const DAY = 24 * 60 * 60 * 1000;

let backend: ReturnType<typeof connectBackend>;

const OTHERS = ['HomeTabBar', 'SignUpSuccessScreen', 'OnboardingSelectProductScreen'];

const connect = () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
};

const open = async (name: keyof typeof seededCustomers, screenName: string, params?: object) => {
  await signInAs(name);
  await openApp({ routes: referralRoutes, open: [['HomeTabBar'], [screenName, params]], others: OTHERS });
};

const begin = (...screenFor: Parameters<typeof open>) => {
  connect();
  return open(...screenFor);
};

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const sentCount = (operation: string) => backend.sent.filter(({ body }) => body.includes(operation)).length;

const contact = (id: string, name: string, ...phoneNumbers: string[]) => ({ id, name, phoneNumbers });

test('friends who are no customers yet come by name, and are found by name or number', () => {
  const people = [contact('1', 'vy', '0901'), contact('2', 'An', '09 02'), contact('3', 'Bình', '0903')];
  const others = unregisteredOf(people, ['0903']);
  expect(others.map(({ name }) => name)).toEqual(['An', 'vy']);
  expect(searchContacts(others, 'VY')).toHaveLength(1);
  expect(searchContacts(others, '09 02')).toHaveLength(1);
});

test('an invitation reaches the message composer whole', () => {
  const message = 'Yến & bạn\nhttps://link.example/join?ref-code=TL1&x=2#y';
  const link = smsLink(message, '090 123-45');
  expect(link).toMatch(/^sms:09012345[?&]body=/);
  expect(decodeURIComponent(link.split('body=')[1]!)).toBe(message);
  expect(link.split('body=')[1]).not.toMatch(/[&#\s]/);
});

test('the expiry is near from seven whole days on; a reclaim is news for three', () => {
  const at = (hours: number) => dayjs().add(hours, 'hour').toISOString();
  expect(expiryOf(at(8 * 24 + 1)).isSoon).toBe(false);
  expect(expiryOf(at(8 * 24 - 1)).isSoon).toBe(true);
  expect(expiryOf(at(-5)).isSoon).toBe(true);
  expect(expiryOf('')).toEqual({ date: '', isSoon: false });

  const reclaim = (hours: number) => [
    { id: 'a', description: 'use_reward', created_at: at(0) },
    {
      id: 'b',
      description: 'reclaim_reward',
      created_at: dayjs.utc().add(-hours, 'hour').format('YYYY-MM-DD HH:mm:ss'),
    },
  ];
  expect(reclaimOf(reclaim(92), '')).toEqual({ id: 'b', isNews: true });
  expect(reclaimOf(reclaim(97), '')).toEqual({ id: 'b', isNews: false });
  expect(reclaimOf(reclaim(1), 'b')).toEqual({ id: 'b', isNews: false });
  expect(reclaimOf([], '')).toBeUndefined();
  expect(getDevidendCode('monthly_dividend_mf_DEF_2')).toBe('DEF_2');
});

test('the phone book is read only on the customer’s wish, and no name leaves the phone', async () => {
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  const request = jest.spyOn(permissions, 'request').mockImplementation(async () => {
    check.mockResolvedValue('granted');
    return 'granted';
  });
  const readContacts = jest
    .spyOn(phoneBook, 'readContacts')
    .mockResolvedValue([
      contact('1', 'Chị Lan', seededCustomers.premium.phone),
      contact('2', 'Bác Tư', '0977 000 111'),
      contact('3', 'Không số'),
    ]);
  await begin('invested', 'ReferralScreen');
  await screen.findByText('Cho phép xem danh bạ');
  expect(request).not.toHaveBeenCalled();

  const operation = 'get_mavelo_users_from_contacts';
  backend.control.faults.add({ kind: 'failing', operation, times: 1 });
  await press('Cho phép xem danh bạ');
  await screen.findByText('Chưa tải được danh bạ');
  const late = backend.holdAnswer({ operation });
  await press('Thử lại');
  await late.arrived;
  await nextTurn();
  late.answer();
  await screen.findByText('Bác Tư');
  expect(readContacts).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Chị Lan')).toBeNull();
  const asked = backend.sent.find(({ body }) => body.includes(operation));
  expect(asked?.body).not.toMatch(/Lan|Tư/);

  await press('Mời');
  await waitFor(() => expect(JSON.stringify(recordedCalls)).toContain('sms:0977000111'));
  check.mockRestore();
  request.mockRestore();
});

test('one press on “Thử lại” brings the friends and their number', async () => {
  connect();
  backend.control.faults.add({ kind: 'failing', operation: 'referrals_v4' });
  await open('invested', 'RefereeHistoryScreen');
  await screen.findByText('Thử lại');
  expect(screen.queryAllByText(/\(--\)/)).not.toHaveLength(0);
  backend.control.faults.clear();
  await press('Thử lại');
  await waitFor(() => expect(screen.queryAllByText(/\(--\)/)).toHaveLength(0));
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('a wrong code can be corrected; the right one is applied once and goes on to the start', async () => {
  await begin('new', 'ReferralByCodeScreen');
  const field = await screen.findByPlaceholderText('Mã giới thiệu');
  await fireEvent.changeText(field, seededCustomers.new.phone);
  await press('Áp dụng');
  await screen.findByText('Bạn không thể dùng mã giới thiệu của chính mình.');
  expect(sentCount('apply_referral_code')).toBe(0);

  await press('Thử lại');
  // Keyboards leave blanks around what they suggest.
  await fireEvent.changeText(field, ` ${seededCustomers.premium.phone} `);
  await press('Áp dụng');
  await screen.findByText('Áp dụng mã thành công');
  expect(store.getState().user?.referred_code).toBe(seededCustomers.premium.phone);
  await press('Tiếp tục');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'SignUpSuccessScreen']));
});

test('a code whose answer was lost is applied when it is sent again, with what it brings', async () => {
  await begin('new', 'ReferralByCodeScreen');
  const field = await screen.findByPlaceholderText('Mã giới thiệu');
  backend.control.faults.add({ kind: 'lost', operation: 'apply_referral_code', times: 1 });
  await fireEvent.changeText(field, seededCustomers.premium.phone);
  await press('Áp dụng');
  await press('Thử lại');
  await fireEvent.changeText(field, seededCustomers.premium.phone);
  await press('Áp dụng');
  await screen.findByText('Áp dụng mã thành công');
  expect(store.getState().userTier.trialTier?.name).toBe('gold');
});

test('a code that could not be applied is never shown as applied, and can be tried again', async () => {
  store.dispatch(saveReferralCode({ refCode: seededCustomers.premium.phone, fromDeepLink: true }));
  await begin('new', 'HomeTabBar');
  await screen.unmount();
  backend.control.faults.add({ kind: 'failing', operation: 'apply_referral_code' });
  store.dispatch(saveReferralCode({ refCode: seededCustomers.premium.phone, fromDeepLink: true }));
  await openApp({ routes: referralRoutes, open: [['HomeTabBar'], ['ReferralByLinkScreen']], others: OTHERS });
  await screen.findByText(seededCustomers.premium.name);
  await waitFor(() => expect(sentCount('apply_referral_code')).toBe(1));
  await waitFor(() => expect(screen.queryByTestId('referral_by_link_screen.loading_modal.modal')).toBeNull());
  expect(screen.queryByText('Đã áp dụng mã giới thiệu')).toBeNull();
  expect(store.getState().user?.referred_code).toBeFalsy();
  backend.control.faults.clear();
  await press('Thử lại');
  await screen.findByText('Đã áp dụng mã giới thiệu');
});

test('who goes on before the code of a link was checked keeps it', async () => {
  connect();
  store.dispatch(saveReferralCode({ refCode: seededCustomers.premium.phone, fromDeepLink: true }));
  const check = backend.holdAnswer({ operation: 'validate_referral_code_v2' });
  await open('new', 'ReferralByLinkScreen');
  await check.arrived;
  await press('Tiếp tục');
  await waitFor(() => expect(openScreens()).not.toContain('ReferralByLinkScreen'));
  check.answer();
  await waitFor(() => expect(store.getState().user?.referred_code).toBe(seededCustomers.premium.phone));
});

test('who was invited by somebody who has left reads of no failure', async () => {
  connect();
  const { customers } = backend.store;
  const friend = customers.get(seededCustomers.verified.id)!;
  const refCode = friend.referral_code;
  applyCode(backend.store, customers.get(seededCustomers.new.id)!, refCode);
  store.dispatch(saveReferralCode({ refCode }));
  deactivate(backend.store, friend);
  await open('new', 'ReferrerReferralScreen');
  await screen.findByText('--');
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('a reward that was taken back is told once on this phone', async () => {
  store.dispatch(saveAppSetting({ reclaimRewardId: '' }));
  const open = async () => {
    await begin('verified', 'HomeTabBar');
    await screen.unmount();
    const at = backend.store.clock.now() - 91 * DAY;
    grantReward(backend.store, backend.store.customers.get(seededCustomers.verified.id)!, 20_000, { at });
    await openApp({ routes: referralRoutes, open: [['HomeTabBar'], ['GiftScreen']], others: OTHERS });
    await screen.findByText('Thu hồi do hết hạn');
    await screen.findByText('-20,000 đ');
  };
  await open();
  await press('Đã hiểu');
  await screen.unmount();
  await open();
  expect(screen.queryByText('Tiền thưởng đã hết hạn')).toBeNull();
});

test('who saves already reads which savings a friend is offered', async () => {
  await begin('invested', 'ReferralTerm');
  expect(await screen.findAllByText(/Tích luỹ \d+ tháng/)).not.toHaveLength(0);
});

test('who enters a code later stays where the profile was', async () => {
  await begin('new', 'ReferralByCodeScreen', { fromScreen: 'UserProfileScreen' });
  await fireEvent.changeText(
    await screen.findByPlaceholderText('Mã giới thiệu'),
    seededCustomers.premium.phone,
  );
  await press('Áp dụng');
  await screen.findByText('Áp dụng mã thành công');
  expect(screen.queryByText('Tiếp tục')).toBeNull();
  expect(openScreens()).toEqual(['HomeTabBar', 'ReferralByCodeScreen']);
});
