import { stateOfLO, stateOfMP, stateOfRodizo, type MPConfig } from './orderMenu';

const nothing = () => undefined;
const way = { account: 'ready', sellable: true, onCreateAccount: nothing, onPress: nothing } as const;
const open = { ...way, supportTrading: true, supportDevice: true };
const own = (config: Partial<MPConfig>) => stateOfMP({ ...open, tradingTime: 'in-hour', ...config }, 'Buy');

test.each<[Partial<MPConfig>, string, boolean]>([
  [{}, 'mp_description', false],
  [{ supportDevice: false, account: 'none' }, 'only_support_on_android', true],
  [{ account: 'none' }, 'do_not_have_mavelo_account', true],
  [{ account: 'unknown' }, 'account_unread', true],
  [{ tradingTime: undefined }, 'market_unread', false],
  [{ supportTrading: false }, 'do_not_support_trading', true],
  [{ tradingTime: 'out-of-trading' }, 'gtc_out_of_trading', true],
  [{ tradingTime: 'gtc-hour' }, 'buy_gtc_description', false],
  [{ tradingTime: 'atc-hour', atcMaintenanceMode: true }, 'maintenance_mode', true],
  // Open trading goes on during a maintenance of the auctions.
  [{ atcMaintenanceMode: true, gtcMaintenanceMode: true }, 'mp_description', false],
])('the own account with %j: %s', (config, text, isDisabled) => {
  expect(own(config)).toMatchObject({ text: `stock.stock_order_menu.${text}`, isDisabled });
});

test('the broker is closed with the market, which only an answer can tell', () => {
  expect(stateOfLO({ ...open, tradingTime: 'CLOSED' }, 'Buy').text).toMatch('lo_out_of_trading');
  expect(stateOfLO({ ...open, tradingTime: undefined }, 'Buy').text).toMatch('market_unread');
  expect(stateOfLO({ ...open, tradingTime: 'OPENING' }, 'Sell').isDisabled).toBe(false);
});

const KEY = /[a-z_]+$/;
test.each([
  ['APPROVED', 'loggedOut', 'Sell', 'rodizo_need_login', 'rodizo_login'],
  ['APPROVED', 'ready', 'Buy', 'buy_rodizo_description', undefined],
  ['NEW', 'opening', 'Buy', 'open_account_pending', undefined],
  ['ACCOUNT_OPENED', 'opened', 'Buy', 'account_opened', 'linking_account'],
  ['REJECTED', 'opening', 'Buy', 'open_account_try_again', 'try_again'],
  [null, 'none', 'Buy', 'open_account_rodizo', 'open_account'],
  [null, 'none', 'Sell', 'open_account_rodizo', undefined],
  [undefined, 'unknown', 'Buy', 'account_unread', undefined],
] as const)('the partner, %s', (status, account, side, text, next) => {
  const state = stateOfRodizo({ ...way, account }, side, { status, isInReview: true });
  expect([KEY.exec(state.text)?.[0], state.next && KEY.exec(state.next)?.[0]]).toEqual([text, next]);
  expect(state.isDisabled).toBe(account !== 'ready');
});
