import { fireEvent, screen } from '@testing-library/react-native';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { stockGiftRoutes } from './routes';

test('free stocks that could not be read are said to be missing beside the steps, and come with a press', async () => {
  const { store, control } = connectBackend();
  // Free stocks are for whoever came after their campaign had begun.
  store.customers.get(seededCustomers.verified.id)!.created_at = '2026-01-01T00:00:00.000Z';
  await clearCustomer();
  await signInAs('verified');
  control.faults.add({ kind: 'failing', operation: 'free_stock_gift_assets' });
  await openApp({ routes: stockGiftRoutes, open: [['STListOfAllStockGift']] });
  const retry = await screen.findByText('Thử lại');
  await screen.findByText('Mở tài khoản chứng khoán Mavelo');
  control.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText('Khoảng 20,000 đ cổ phiếu, Mavelo tặng bạn');
  expect(screen.queryByText('Thử lại')).toBeNull();
});
