/*
 * Moves the price of one seeded holding up and down and checks which milestones the customer is
 * still shown. A level counts once, even after the growth falls and returns, and a higher level
 * brings a new milestone.
 */
import { createBackend, seededCustomers } from '../..';
import { ask, signature, signInAs } from '../../testing';

const LIST = '{ stock_growth_alerts { id stock_asset { code } growth_rate } }';

test('a profit is told once, and the next one again', async () => {
  const backend = createBackend();
  const { control } = backend;
  const { id: customerId } = seededCustomers.firstShares;
  const { account } = control.trading.records({ customerId, account: 'own' });
  const fpt = account.holdings.find(({ code }) => code === 'FPT')!;
  // Derives the price from the average cost of a share: at a cost of 50,000, a growth of 0.2 sets
  // 60,000.
  const worth = (growth: number) =>
    control.stocks.setPrice({ code: 'FPT', price: Math.round((fpt.cost / fpt.quantity) * (1 + growth)) });

  // Before anybody asks: the day's own price may be a first profit already.
  worth(0.35);
  const { data } = await signInAs(backend, 'firstShares');
  const token = data.signin_v2.access_token;
  const read = async () => {
    const answer = await ask(backend, LIST, { endpoint: 'frs-stock', token });
    return (answer.data.stock_growth_alerts as any[]).filter(({ stock_asset }) => stock_asset.code === 'FPT');
  };
  const [milestone] = await read();
  expect(milestone.growth_rate).toBeCloseTo(35, 0);
  // 20% and then 31% reach no level above the 30 noted at 35%, so the list keeps one entry.
  worth(0.2);
  control.clock.advance({ seconds: 1 });
  worth(0.31);
  control.clock.advance({ seconds: 1 });
  expect(await read()).toHaveLength(1);

  const see = `mutation { update_view_stock_growth_alert(stock_growth_alert_id: "${milestone.id}") { status } }`;
  await ask(backend, see, { endpoint: 'frs-stock', token, headers: signature() });
  expect(await read()).toEqual([]);
  // 60% reaches level 50, which is above the viewed 30.
  worth(0.6);
  control.clock.advance({ seconds: 1 });
  expect(await read()).toHaveLength(1);
});
