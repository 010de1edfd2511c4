import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createOrder, type NewOrder } from '../../../../../backend/savings/orders';
import { FLEXIBLE_OFFER } from '../../../../../backend/savings/products';
import { setDisableStockFeatures } from '@/apps/stock/state';
import { navigationRef } from '@/core/navigation';
import { getOnboardingProduct } from '@/core/onboarding';
import { store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { updateHomeLoading, updateProduct } from '../../state';
import { texts } from '../../texts';
import { GuideCard } from './GuideCard';

let backend: ReturnType<typeof connectBackend>;
beforeAll(async () => {
  backend = connectBackend();
  await Promise.all([texts.load(), signInAs('new')]);
});
beforeEach(() => {
  store.dispatch(updateProduct('sa'));
  store.dispatch(updateHomeLoading(false));
  store.dispatch(setDisableStockFeatures({ disabledFeatures: {} }));
});

const openGuide = () =>
  openApp({ routes: { HomeTabBar: GuideCard }, open: [['HomeTabBar']], others: ['TSBankMethodInfoScreen'] });

test('another product covers the home until its guide has loaded, and is kept for the customer', async () => {
  await openGuide();
  await screen.findByText('Chọn gói tích luỹ');
  await fireEvent.press(screen.getByText('Tích luỹ'));
  backend.control.faults.add({ kind: 'failing', operation: 'insurance_transactions' });
  const covered = new Set<boolean>();
  const stop = store.subscribe(() => void covered.add(store.getState().home.homeLoading));
  await fireEvent.press(screen.getByText('Bảo hiểm'));
  expect(await screen.findByText('Chọn gói bảo hiểm')).toBeTruthy();
  await waitFor(() => expect(store.getState().home.homeLoading).toBe(false));
  stop();
  expect(covered).toContain(true);
  expect(await getOnboardingProduct()).toBe('is');
});

test('a customer who wanted stocks is led to savings once these are withdrawn', async () => {
  store.dispatch(updateProduct('st'));
  store.dispatch(setDisableStockFeatures({ disabledFeatures: { hideMPOrder: true } }));
  await openGuide();
  await screen.findByText('Chọn gói tích luỹ');
  expect(store.getState().home).toMatchObject({ product: 'sa', homeLoading: false });
  expect(await getOnboardingProduct()).toBe('sa');
});

const order = (wish: Omit<NewOrder, 'amount'>) => {
  const customer = backend.store.customers.get('customer-new');
  if (!customer) throw new Error('no customer');
  return createOrder(backend.store, customer, { amount: 2_000_000, ...wish });
};

test('an unpaid order leads to its payment, the one with a term first', async () => {
  order({ kind: 'fs', productPid: FLEXIBLE_OFFER.id });
  const { id } = order({ kind: 'ts', productPid: 'ts-6m' });
  await openGuide();
  expect(await screen.findByText('6 tháng')).toBeTruthy();
  await fireEvent.press(screen.getByText('Kiểm tra'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'TSBankMethodInfoScreen',
    params: { id, type: 'ts', canGoBack: true },
  });
});
