/*
 * Opens the listing for a customer's first stock with its search focused and types into it against
 * the test backend. One test lets a search fail and then succeed on a retry, the other has a
 * search find nothing.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clearCustomer } from '@/core/user';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { stockOrdersRoutes } from './routes';
import './screens/STOnboardingStockListing';

test('stocks of a former search don’t stand under the text of one that failed', async () => {
  const backend = connectBackend();
  await signInAs('verified');
  await openApp({
    routes: stockOrdersRoutes,
    open: [['STOnboardingStockListing', { shouldFocusSearch: true }]],
  });
  await screen.findByText('FPT');
  // Added only after FPT has shown, so that there is an earlier result which the failing search
  // has to remove.
  backend.control.faults.add({ kind: 'failing', operation: 'on_boarding_stock_assets' });
  await fireEvent.changeText(screen.getByPlaceholderText('Tìm mã hoặc tên'), 'VNM');
  await waitFor(() => expect(screen.queryByText('FPT')).toBeNull());
  backend.control.faults.clear();
  await fireEvent.press(await screen.findByText('Thử lại'));
  await screen.findByText('VNM');
});

test('a search that finds nothing says so, also when the server leaves out the list', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('verified');
  // Rewrites the text of the answers, so an empty list reaches the app as null and has to be read
  // as no stocks.
  changeAnswers((text) => text.replaceAll('[]', 'null'));
  await openApp({
    routes: stockOrdersRoutes,
    open: [['STOnboardingStockListing', { shouldFocusSearch: true }]],
  });
  await screen.findByText('FPT');
  await fireEvent.changeText(screen.getByPlaceholderText('Tìm mã hoặc tên'), 'QQQ');
  await screen.findByText('Không tìm thấy mã nào');
});
