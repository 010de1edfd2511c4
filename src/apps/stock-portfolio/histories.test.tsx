import { act, screen } from '@testing-library/react-native';
import { goBack, navigate } from '@/core/navigation';
import { getDateRange } from '@/core/stock';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { stockPortfolioRoutes } from './routes';
import './screens/STRodizoTransactionByCodeScreen'; // Else its code loads while the test waits for the screen.

test('who comes back the next day finds the orders of that day, too', async () => {
  const { control } = connectBackend();
  await signInAs('investor');
  const shown = () => Object.values(getDateRange(30)).join(' - ');
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STRodizoTransactionByCodeScreen', { code: 'FPT', subAccountNo: '068C000001.1' }]],
    others: ['SettingScreen'],
  });
  await screen.findByText(shown());
  await act(() => navigate('SettingScreen'));
  control.clock.advance({ seconds: 86_400 });
  await act(goBack);
  await screen.findByText(shown());
});
