import { stateOfLO, stateOfMP, stateOfRodizo, type MPConfig } from './orderMenu';

const nothing = () => undefined;
const way = { hasAccount: true, sellable: true, onCreateAccount: nothing, onPress: nothing };
const open = { ...way, supportTrading: true, supportDevice: true };
const own = (config: Partial<MPConfig>) => stateOfMP({ ...open, tradingTime: 'in-hour', ...config }, 'Buy');

test.each<[Partial<MPConfig>, string, boolean]>([
  [{}, 'mp_description', false],
  [{ supportDevice: false, hasAccount: false }, 'only_support_on_android', true],
  [{ hasAccount: false }, 'do_not_have_mavelo_account', true],
  [{ supportTrading: false }, 'do_not_support_trading', true],
  [{ tradingTime: 'out-of-trading' }, 'gtc_out_of_trading', true],
  [{ tradingTime: 'gtc-hour' }, 'buy_gtc_description', false],
  [{ tradingTime: 'atc-hour', atcMaintenanceMode: true }, 'maintenance_mode', true],
  // Open trading goes on during a maintenance of the auctions.
  [{ atcMaintenanceMode: true, gtcMaintenanceMode: true }, 'mp_description', false],
])('the own account with %j: %s', (config, text, isDisabled) => {
  expect(own(config)).toMatchObject({ text: `stock.stock_order_menu.${text}`, isDisabled });
});

test('the broker is closed with the market', () => {
  expect(stateOfLO({ ...open, tradingTime: 'CLOSED' }, 'Buy').isDisabled).toBe(true);
  expect(stateOfLO({ ...open, tradingTime: 'OPENING' }, 'Sell').isDisabled).toBe(false);
});

const KEY = /[a-z_]+$/;
test.each([
  ['APPROVED', true, true, 'Sell', 'rodizo_need_login', 'rodizo_login'],
  ['APPROVED', true, false, 'Buy', 'buy_rodizo_description', undefined],
  ['NEW', false, false, 'Buy', 'open_account_pending', undefined],
  ['REJECTED', false, false, 'Buy', 'open_account_try_again', 'try_again'],
  [undefined, false, false, 'Buy', 'open_account_rodizo', 'open_account'],
  [undefined, false, false, 'Sell', 'open_account_rodizo', undefined],
] as const)('the partner, %s', (status, hasAccount, needLogin, side, text, next) => {
  const state = stateOfRodizo({ ...way, hasAccount, needLogin }, side, { status, isInReview: true });
  expect([KEY.exec(state.text)?.[0], state.next && KEY.exec(state.next)?.[0]]).toEqual([text, next]);
  expect(state.isDisabled).toBe(!hasAccount || needLogin);
});
