import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { visitAgain } from '@/core/reading';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../../../backend/index';
import { milestonesOf } from '../../../../../backend/stocks/milestones/milestones';
import { stockDetailRoutes } from '../../detailRoutes';
import { ProfitMilestones } from './ProfitMilestones';

test('a profit stays on the screen while the customer looks at it, though it has been seen', async () => {
  const backend = connectBackend();
  // On some days their shares have reached a profit by themselves.
  for (const code of ['VNM', 'FPT']) backend.control.stocks.setPrice({ code, price: 1000 });
  await signInAs('firstShares');
  const { id: customerId } = seededCustomers.firstShares;
  const reached = { id: 'profit', customerId, code: 'VNM', level: 500, growthRate: 512.3 };
  const profit = { ...reached, at: backend.store.clock.now(), viewedAt: null, expiredAt: null };
  milestonesOf(backend.store).push(profit);
  await stockDetailRoutes.STStockDetailScreen?.preload?.();
  await openApp({ routes: { STDiscoveryScreen: ProfitMilestones }, open: [['STDiscoveryScreen']] });
  await fireEvent.press(await screen.findByText('VNM'));
  await screen.findByText('+512.3%');
  await waitFor(() => expect(profit.viewedAt).not.toBeNull());
  await act(visitAgain);
  await settled(backend);
  screen.getByText('+512.3%');
});
