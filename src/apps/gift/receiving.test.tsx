import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { claimGifts, createGift, type GiftWish } from '../../../backend/gifts/gifts';
import { seededCustomers } from '../../../backend/index';
import { followLink } from '@/core/links';
import { goBack, navigate, navigationRef } from '@/core/navigation';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { lock } from '@/core/state/slices/pinCode';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { handleClaimGift } from './logic/claim';
import { handleDeepLinkGifting } from './logic/links';
import { giftRoutes } from './routes';
import './screens/GiftClaimedScreen';
import './screens/GiftHomeScreen';
import './screens/GiftManagementScreen';
import './screens/GiftReceiveIntroScreen';
import './screens/GiftStatusTrackingScreen';

const { invested, verified } = seededCustomers;

let backend: ReturnType<typeof connectBackend>;
const customer = (id: string) => backend.store.customers.get(id)!;
const give = (wish: Partial<GiftWish> = {}) => {
  const gift = createGift(backend.store, customer(verified.id), {
    receiverId: invested.id,
    amount: 1_000_000,
    message: 'Chúc mừng',
    relationship: 'friend',
    linkOf: String,
    ...wish,
  });
  backend.control.clock.advance({ minutes: 1 });
  return gift;
};

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('invested');
  store.dispatch(updateUserInfo({ last_name: 'Phạm Gia', first_name: 'Huy' }));
});

const open = (name = 'HomeTabBar', params?: object) =>
  openApp({ routes: giftRoutes, open: [['HomeTabBar'], [name, params]], others: ['WelcomeScreen'] });
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const top = () => navigationRef.getCurrentRoute();

test('a link opens a gift where it belongs', async () => {
  const gift = give();
  await open();
  await act(async () => followLink(() => handleDeepLinkGifting(gift.id)));
  await waitFor(() => expect(top()?.name).toBe('GiftReceiveIntroScreen'));
  expect(top()?.params).toEqual({ ids: [gift.id], fromDeeplink: false });
  await act(async () => store.dispatch(updateUserInfo({ id: verified.id })));
  await act(async () => followLink(() => handleDeepLinkGifting(gift.id)));
  await waitFor(() => expect(top()?.name).toBe('GiftStatusTrackingScreen'));
  backend.control.faults.add({ kind: 'unreachable', operation: 'get_gift_sa_account' });
  await act(async () => followLink(() => handleDeepLinkGifting(gift.id)));
  await waitFor(() => expect(top()?.name).toBe('GiftHomeScreen'));
});

test('who has a gift is led to all that wait, and a claim takes them all', async () => {
  await open();
  await act(async () => handleClaimGift());
  expect(openScreens()).toEqual(['HomeTabBar', 'HomeTabBar']);
  give({ message: 'Thứ nhất' });
  give({ message: 'Thứ hai' });
  await act(async () => handleClaimGift());
  expect(await screen.findByText('Thứ nhất')).toBeTruthy();
  await press('Nhận tất cả');
  await waitFor(() => expect(top()?.name).toBe('GiftClaimedScreen'));
  expect(await screen.findAllByText('Phạm Gia Huy')).toHaveLength(2);
  expect(backend.control.gifts.all().every(({ claimedAt }) => claimedAt)).toBe(true);
});

test('nobody is called away by a gift whose link was slow, nor by one that waits', async () => {
  const gift = give();
  await open('GiftHomeScreen');
  const follow = () => followLink(() => handleDeepLinkGifting(gift.id));
  for (const [operation, lead] of [
    ['get_gift_sa_account', follow],
    ['get_gift_sa_accounts', handleClaimGift],
  ] as const) {
    const { arrived, answer } = backend.holdAnswer({ operation });
    const led = lead();
    await arrived;
    await act(async () => navigate('GiftManagementScreen'));
    answer();
    await act(() => led);
    expect(top()?.name).toBe('GiftManagementScreen');
    await act(async () => goBack());
  }
  // A tapped notice is followed a moment before an app that was left for long locks.
  const { arrived, answer } = backend.holdAnswer({ operation: 'get_gift_sa_account' });
  const led = follow();
  await arrived;
  store.dispatch(lock());
  answer();
  await act(() => led);
  expect(top()?.name).toBe('GiftReceiveIntroScreen');
});

test('a gift that can’t be read offers another try', async () => {
  const gift = give();
  backend.control.faults.add({ kind: 'failing', operation: 'get_gift_sa_account', times: 1 });
  await open('GiftReceiveIntroScreen', { ids: [gift.id], fromDeeplink: true });
  expect(await screen.findByText('Chưa tải được món quà')).toBeTruthy();
  expect(screen.queryByText('Món quà này dành cho một số điện thoại khác.')).toBeNull();
  await press('Thử lại');
  expect(await screen.findByText('Chúc mừng')).toBeTruthy();
});

test('a claimed gift leads to the list, and claims nothing else', async () => {
  const gift = give();
  claimGifts(backend.store, customer(invested.id));
  const other = give();
  await open('GiftReceiveIntroScreen', { ids: [gift.id], fromDeeplink: true });
  await press('Xem quà');
  await waitFor(() => expect(top()?.name).toBe('GiftManagementScreen'));
  expect(other.claimedAt).toBeUndefined();
});

test('who claims a gift over the list of sent ones is shown those that were received', async () => {
  await open('GiftManagementScreen');
  const chosen = (name: string) => screen.findByRole('tab', { name, selected: true });
  await chosen('Quà đã tặng');
  give();
  await act(async () => navigationRef.navigate('GiftClaimedScreen' as never));
  await press('Xem quà');
  await chosen('Quà đã nhận');
});

test('the list of gifts is read anew by who comes back to it', async () => {
  give();
  await open('GiftManagementScreen');
  await press('Quà đã nhận');
  expect(await screen.findByText('Chờ nhận')).toBeTruthy();
  await act(async () => navigationRef.navigate('GiftClaimedScreen' as never));
  await press('Xem quà');
  expect(await screen.findByText('Đã nhận')).toBeTruthy();
});

test('a refused claim can be tried again; a lost answer is looked up, or said to be unclear', async () => {
  give();
  const operation = 'claim_gift_sa_accounts';
  backend.control.faults.add({ kind: 'refusing', operation, times: 1 });
  await open('GiftClaimedScreen');
  expect(await screen.findByText('Chưa nhận được quà')).toBeTruthy();
  expect(screen.getByTestId('gift_claimed_screen.close.touch_area')).toBeTruthy();
  backend.control.faults.add({ kind: 'lost', operation });
  await press('Thử lại');
  expect(await screen.findByText('Chúc mừng')).toBeTruthy();

  give();
  backend.control.faults.add({ kind: 'unreachable', operation: 'claimed_gifts' });
  await screen.unmount();
  await open('GiftClaimedScreen');
  expect(await screen.findByText('Chưa rõ quà đã vào tài khoản hay chưa')).toBeTruthy();

  // What has come since is a claim of its own.
  backend.control.faults.clear();
  const next = give({ message: 'Quà sau' });
  await screen.unmount();
  await open('GiftClaimedScreen');
  expect(await screen.findByText('Quà sau')).toBeTruthy();
  expect(next.claimedAt).toBeDefined();
});

test('a gift that was claimed on another phone since shows so', async () => {
  const gift = give();
  await open('GiftReceiveIntroScreen', { ids: [gift.id], fromDeeplink: true });
  await screen.findByText('Nhận quà');
  claimGifts(backend.store, customer(invested.id));
  await press('Nhận quà');
  expect(await screen.findByText('Xem quà')).toBeTruthy();
});
