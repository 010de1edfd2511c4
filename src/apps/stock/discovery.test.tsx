import { act, fireEvent, screen } from '@testing-library/react-native';
import { visitAgain } from '@/core/reading';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { stockHomeRoutes } from './homeRoutes';
import './screens/STDiscoveryScreen';

let control: ReturnType<typeof connectBackend>['control'];
beforeEach(async () => {
  await clearCustomer();
  ({ control } = connectBackend());
  await signInAs('verified');
});
const { STDiscoveryScreen } = stockHomeRoutes;
const open = () => openApp({ routes: { STDiscoveryScreen }, open: [['STDiscoveryScreen']] });

test('themed baskets that were missing at first are there on the next visit', async () => {
  control.faults.add({ kind: 'failing', operation: 'themes', times: 1 });
  await open();
  await screen.findByText('Cổ phiếu nổi bật');
  expect(screen.queryByText('Ngân hàng dẫn đầu')).toBeNull();
  await act(visitAgain);
  await screen.findByText('Ngân hàng dẫn đầu');
});

test('what was searched has the prices of now after a return', async () => {
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  await open();
  await fireEvent.changeText(screen.getByPlaceholderText('Tìm theo mã hoặc tên công ty'), 'fpt');
  await screen.findByText('100.00');
  control.stocks.setPrice({ code: 'FPT', price: 101_000 });
  await act(visitAgain);
  await screen.findByText('101.00');
});
