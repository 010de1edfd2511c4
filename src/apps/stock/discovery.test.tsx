import { act, screen } from '@testing-library/react-native';
import { visitAgain } from '@/core/reading';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { stockHomeRoutes } from './homeRoutes';
import './screens/STDiscoveryScreen';

let control: ReturnType<typeof connectBackend>['control'];
beforeEach(async () => {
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
