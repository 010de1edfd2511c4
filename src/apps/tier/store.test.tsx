import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { seededCustomers } from '../../../backend/index';
import { orderVouchers, vouchersOf } from '../../../backend/tiers/vouchers';
import { handleLaunchUrl } from '@/core/links';
import { forgetCustomer, store } from '@/core/state';
import { initCustomerTier, initGetListTier } from '@/core/tier';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { tierRoutes } from './routes';
import './screens/TierClaimedGiftDetailScreen';
import './screens/TierGiftDetailScreen';
import './screens/TierLoyaltyStoreScreen';

let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('invested');
  await Promise.all([initCustomerTier(), initGetListTier()]);
});

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const points = () => store.getState().userTier.pointAccount?.balance;
const vouchers = () => vouchersOf(backend.store, seededCustomers.invested.id);
const filters = () =>
  backend.sent
    .filter(({ body }) => body.includes('query vo_ub_gifts('))
    .map(({ body }) => JSON.parse(body).variables.input);

test('the store asks once for gifts and kinds; only a chosen filter is sent', async () => {
  await openApp({ routes: tierRoutes, open: [['HomeTabBar'], ['TierLoyaltyStoreScreen']] });
  await screen.findAllByText('Phiếu quà tặng 50,000 đ');
  const input = { page: 1, limit: 20, filter: { fromQuantity: 1, status: 'active' } };
  expect(filters()).toEqual([input]);
  expect(backend.sent.filter(({ body }) => body.includes('vo_ub_categories'))).toHaveLength(1);
  await fireEvent.press(screen.getByTestId('tier_store_tab.choose-member-rank.touch_area'));
  await press('Bạc');
  await waitFor(() => expect(filters()).toHaveLength(2));
  expect(filters()[1]).toEqual({ ...input, filter: { ...input.filter, appliedFromTierId: '2' } });
});

test('a link to the own vouchers turns to them in a store that is open already', async () => {
  orderVouchers(backend.store, seededCustomers.invested.id, { giftId: '1' });
  await openApp({ routes: tierRoutes, open: [['HomeTabBar'], ['TierLoyaltyStoreScreen']] });
  await screen.findAllByText('Phiếu quà tặng 50,000 đ');
  const chosen = (name: string) => screen.findByRole('tab', { name, selected: true });
  const follow = () => act(async () => handleLaunchUrl('tamberlowv2://loyalty-store/my-gifts'));
  await chosen('Đổi quà');
  await follow();
  await chosen('Quà của tôi');
  await press('Đổi quà');
  await chosen('Đổi quà');
  await follow();
  await chosen('Quà của tôi');
});

describe('an exchange', () => {
  const exchange = async (giftId = 'gift-1-50') => {
    const params = { giftId, source: 'Cà phê' };
    await openApp({ routes: tierRoutes, open: [['HomeTabBar'], ['TierGiftDetailScreen', params]] });
    await press('Đổi quà');
    await press('Đồng ý');
  };

  test('whose answer was lost is looked up', async () => {
    backend.control.faults.add({ kind: 'lost', operation: 'place_gift_order' });
    await exchange();
    await press('Xem mã quà');
    await waitFor(() => expect(openScreens().at(-1)).toBe('TierClaimedGiftDetailScreen'));
    await screen.findByText(vouchers()[0]!.code);
    expect(vouchers()).toHaveLength(1);
  });

  test('that never arrived is not mistaken for the one before', async () => {
    await exchange();
    await screen.findByText('Xem mã quà');
    backend.control.faults.add({ kind: 'unreachable', operation: 'place_gift_order' });
    await exchange();
    await screen.findByText('Chưa rõ kết quả');
    expect(vouchers()).toHaveLength(1);
  });

  test('is not mistaken for another gift’s, though that one was bought before', async () => {
    orderVouchers(backend.store, seededCustomers.invested.id, { giftId: '1' });
    backend.control.clock.advance({ minutes: 1 });
    await exchange('gift-2-50');
    await screen.findByText('Xem mã quà');
    backend.control.faults.add({ kind: 'unreachable', operation: 'place_gift_order' });
    await exchange();
    await screen.findByText('Chưa rõ kết quả');
  });

  test('that nobody can tell of is unclear, not failed, and the points are read again', async () => {
    backend.control.faults.add({ kind: 'lost', operation: 'place_gift_order' });
    backend.control.faults.add({ kind: 'unreachable', operation: 'vo_point_transactions' });
    await exchange();
    await screen.findByText('Chưa rõ kết quả');
    await waitFor(() => expect(points()).toBe(750));
  });

  test('that was refused takes nothing', async () => {
    backend.control.tiers.changeGift({ pid: 'gift-1-50', quantity: 0 });
    await exchange();
    await screen.findByText('Chưa đổi được quà');
    expect(vouchers()).toEqual([]);
  });

  test('without an order’s id is no success: the question stands again', async () => {
    const { fetch } = globalThis;
    globalThis.fetch = async (input, init) =>
      String(init?.body).includes('mutation place_gift_order(')
        ? Response.json({ data: { place_gift_order: { pid: null, status: null, ubVouchers: null } } })
        : fetch(input, init);
    await exchange();
    await waitFor(() => expect(screen.getByText('Đồng ý')).toBeTruthy());
    expect(screen.queryByText('Đổi quà thành công')).toBeNull();
  });
});
