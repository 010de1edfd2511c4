/*
 * Drives the stock gift and the step rewards through the frs-stock endpoint, with prices, deposits
 * and campaign settings changed through the backend's controls. Each test calls start for a
 * backend of its own, then sends its queries in a fixed order, since every successful claim
 * changes what the next one may answer. Payouts are read from the ledger and not from the answers.
 */
import { createBackend, seededCustomers } from '../..';
import type { SeededName } from '../../identity/seeds';
import { readBooks } from '../../ledger/ledger';
import { ask, signature, tokenOf } from '../../testing';

const NAME = 'verified';

/** Two customers who came after the campaign began; neither has a stock account. */
const start = () => {
  const backend = createBackend();
  const { store } = backend;
  // giftsOf compares created_at with the campaign's since as strings, so the date keeps the same
  // ISO form. Both customers get a gift this way, so a refusal for the second comes from using the
  // first one's gift id.
  for (const name of [NAME, 'invested'] as const)
    store.customers.get(seededCustomers[name].id)!.created_at = '2026-01-01T00:00:00.000Z';
  const { id: customerId } = seededCustomers[NAME];
  const send = async (query: string, as: SeededName = NAME): Promise<any> => {
    const token = await tokenOf(backend, as);
    const { data, error } = await ask(backend, query, { endpoint: 'frs-stock', token, headers: signature() });
    // Only the first top-level field is handed back, so a query should ask for one.
    return error ?? Object.values(data)[0];
  };
  const giftId = `first-shares-${customerId}`;
  const claim = (stock: string, as?: SeededName) =>
    send(
      `mutation { claim_free_stock_gift(gift_received_id: "${giftId}", specified_stock_id: "stock-${stock}")
        { status error_message gift_received { status quantity amount } } }`,
      as,
    );
  const claimReward = (step: string) =>
    send(`mutation { claim_reward(user_reward_id: "${step}") { status } }`);
  // No balance exists before the first payout, which counts as 0.
  const reward = () => readBooks(store).balances[`reward:${customerId}`] ?? 0;
  return { ...backend, customerId, send, claim, claimReward, reward };
};

test('a gift becomes shares once, in an account that it opens', async () => {
  const { control, customerId, claim, reward } = start();
  // The price fixes the quantity: 20,000 * 100 / 96,000 is 208.3 hundredths divided by ten, that
  // is 20.83, rounded down to 20 hundredths, or 0.2 shares.
  control.stocks.setPrice({ code: 'FPT', price: 96_000 });
  expect(await claim('fpt', 'invested')).toMatchObject({
    status: 'failed',
    error_message: 'free_stock_received_not_found',
  });
  expect(await claim('msn')).toMatchObject({ error_message: 'out_of_free_stock_slot' });
  expect(await claim('vic')).toMatchObject({
    error_message: 'specified_random_stock_must_be_candidate_stock',
  });
  expect(await claim('fpt')).toEqual({
    status: 'success',
    error_message: null,
    gift_received: { status: 'CLAIMED', quantity: 0.2, amount: 20_000 },
  });
  // VNM has slots left, but the gift was used up by FPT.
  expect(await claim('vnm')).toMatchObject({ error_message: 'gift_received_is_not_claimable' });
  const { account, orders } = control.trading.records({ customerId, account: 'own' });
  expect(account.holdings).toEqual([{ code: 'FPT', quantity: 0.2, cost: 0 }]);
  expect(orders).toMatchObject([{ kind: 'STG', origin: 'stock_gift_first-shares' }]);
  // The 10,000 is for the account that the claim opened.
  expect(reward()).toBe(10_000);
});

test('a stopped campaign, and one without gifts left, give nothing', async () => {
  const { control, claim, send } = start();
  control.stockGifts.changeCampaign({ id: 'first-shares', status: 'INACTIVE' });
  expect(await claim('fpt')).toMatchObject({ error_message: 'gift_asset_is_inactive' });
  // The new slots replace the old ones whole, so FPT is the only company left and has none.
  control.stockGifts.changeCampaign({ id: 'first-shares', status: 'ACTIVE', slots: { FPT: 0 } });
  expect(await claim('fpt')).toMatchObject({ error_message: 'out_of_free_stock_slot' });
  expect(await send('{ free_stock_gift_assets { free_stock_candidates { is_available } } }')).toEqual([
    { free_stock_candidates: [] },
  ]);
});

test('opening the account is rewarded at once, the first deposit and purchase when they are claimed, each once', async () => {
  const { control, customerId, send, claimReward, reward } = start();
  const open = () => send('mutation { create_frs_stock_account { status } }');
  expect(await claimReward('FRS_DEPOSIT')).toEqual({ status: 'failed' });
  await open();
  await open();
  expect(reward()).toBe(10_000);
  expect(await claimReward('CREATE_FRS_ACCOUNT')).toEqual({ status: 'failed' });
  control.trading.deposit({ customerId, account: 'own', amount: 100_000 });
  expect(await claimReward('FRS_DEPOSIT')).toEqual({ status: 'success' });
  expect(await claimReward('FRS_DEPOSIT')).toEqual({ status: 'failed' });
  expect(await claimReward('BUY_FRS_STOCK')).toEqual({ status: 'failed' });
  // 10,000 for opening and 20,000 for the deposit; the refused claims add nothing.
  expect(reward()).toBe(30_000);
});
