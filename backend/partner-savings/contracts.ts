// Contracts: opened, paid, approved by the partner, earning. A term renews with what it has earned.
import type { AwaitedTransfer } from '../bank/transfers.ts';
import { awaitUntil, giveWay } from '../bank/unpaid.ts';
import { readDocument } from '../documents/index.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { hasLeft } from '../identity/accounts.ts';
import { accountsOfHolder } from '../identity/former.ts';
import { balanceOf, move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { payProfitInto, profitOf } from '../savings/term.ts';
import type { SavingsOpenContractInput } from '../schema/generated/stock.d.ts';
import { approvedAccount, DECISION, PARTNER_ACTOR } from './opening.ts';
import { checkMaintenance } from './partner.ts';
import { earnedRate, findProduct, promotedDays, PROMOTION, termOf, type PartnerProduct } from './products.ts';
import {
  accounts,
  changeContract,
  changeTransaction,
  contractsOf,
  heldIn,
  recordTransaction,
  stateOf,
  transactionsOf,
  type Contract,
  type Transaction,
} from './records.ts';

/** A customer has the transfer done this long after the contract was opened. */
const TIME_TO_TRANSFER = 55_000;
/** The most that one customer may hold in one product. */
const MOST_IN_PRODUCT = 2_000_000_000;

/**
 * A contract keeps only the product's id, so its term and rates are looked up at each use. An id
 * that no longer finds a product is refused.
 */
export const productOf = ({ productId }: Contract): PartnerProduct =>
  findProduct(productId) ?? refuse('product_not_found');

/**
 * Searches among the customer's own contracts only, so somebody else's id gets the same answer as
 * one that doesn't exist.
 */
export const ownContract = (store: Store, customer: Customer, id: string) =>
  contractsOf(store, customer.id).find((contract) => contract.id === id) ?? refuse('contract_not_found');

const isUnpaid = ({ status }: Contract) => status === 'NEW';
/**
 * Paid means that the money is in, whether or not the partner has decided. Expired, failed and
 * terminated contracts are neither paid nor unpaid.
 */
const isPaid = ({ status }: Contract) => status === 'PROCESSING' || status === 'APPROVED';
const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

/**
 * Counts what paid contracts hold now, not what they were opened with; unpaid ones take no room
 * here, as makeRoom deals with them. With 1,950,000,000 held, 50,000,000 is left; above the limit
 * the result is 0, never negative.
 */
export const roomIn = (store: Store, customerId: string, productId: string) => {
  const own = contractsOf(store, customerId).filter((one) => isPaid(one) && one.productId === productId);
  return Math.max(0, MOST_IN_PRODUCT - sumOf(own.map((contract) => heldIn(store, contract))));
};

/**
 * A missing document or a missing flag counts as off.
 */
const isPromotionOn = (store: Store) =>
  readDocument<{ enabled?: boolean }>(store, 'documents/configs/sc_lending_promotion')?.enabled === true;

/** What has had the promotion counts on, also when its term or the contract has ended. */
export const promotionFor = (store: Store, customerId: string, code: string, amount: number) => {
  // The limit is shared by all accounts of the holder, so it doesn't begin anew with another
  // customer id.
  const own = accountsOfHolder(store, customerId).flatMap((id) => contractsOf(store, id));
  // Renewal sets promotionRate to 0 but leaves isPromoted, which is why both are asked. Expired
  // and failed contracts give their share back.
  const promoted = own.filter(
    (one) => (isPaid(one) || one.status === 'TERMINATED') && (one.isPromoted || one.promotionRate > 0),
  );
  const remaining = Math.max(0, PROMOTION.limit - sumOf(promoted.map((contract) => contract.amount)));
  // The whole amount has to fit: with 10,000,000 remaining, 10,000,000 is valid and 10,000,001
  // gets no promotion at all, not a part of it.
  const isValid = isPromotionOn(store) && code === PROMOTION.code && amount <= remaining;
  return { isValid, remaining };
};

/** The payments that open contracts. */
const openings = (store: Store, statuses: Transaction['status'][] = ['PENDING']) =>
  stateOf(store).transactions.flatMap((payment) => {
    // A deposit has no contract and drops out here, so callers can rely on having both halves of
    // the pair.
    const contract = stateOf(store).contracts.find(({ id }) => id === payment.contractId);
    return payment.type === 'OPEN' && statuses.includes(payment.status) && contract
      ? [{ payment, contract }]
      : [];
  });
type Opening = ReturnType<typeof openings>[number];

/**
 * Ends the payment together with its contract, so that the two never disagree. The payment is
 * looked up among pending ones by the contract object itself, not by id. Callers that find the
 * deadline already past hand in `at` to record when it ended.
 */
const endUnpaid = (store: Store, contract: Contract, at = store.clock.now()) => {
  const payment = openings(store).find((one) => one.contract === contract)?.payment;
  if (payment) changeTransaction(store, payment, { status: 'EXPIRED', updatedAt: at });
  changeContract(store, contract, { status: 'EXPIRED', updatedAt: at });
};

interface Room {
  productId: string;
  amount: number;
  /** What the promotion is still for; any amount for a contract without it. */
  remaining: number;
}

/** What the customer has left unpaid keeps neither a product's room nor the promotion from the next contract. */
const makeRoom = (store: Store, customerId: string, { productId, amount, remaining }: Room) => {
  // A function, not a list: the first giveWay may have ended some contracts, and the second must
  // see only those still unpaid.
  const unpaid = () => contractsOf(store, customerId).filter(isUnpaid);
  const end = (contract: Contract) => endUnpaid(store, contract);
  const ofProduct = unpaid().filter((one) => one.productId === productId);
  giveWay(ofProduct, { amount, room: roomIn(store, customerId, productId), end });
  const promoted = unpaid().filter((one) => one.promotionRate > 0);
  giveWay(promoted, { amount, room: remaining, end });
};

/**
 * All refusals come before the first change, so a refused wish leaves no trace: no older contract
 * is ended and no money moves. Keep new checks above makeRoom.
 */
export const openContract = (store: Store, customer: Customer, wish: SavingsOpenContractInput) => {
  approvedAccount(store, customer);
  checkMaintenance(store, 'CONTRACT_MAINTENANCE');
  const { product_id, amount, promotion_code, payment_method } = wish;
  const product = findProduct(product_id);
  if (product?.status !== 'ACTIVE') return refuse('product_not_found');
  const most = Math.min(product.max_deposit, roomIn(store, customer.id, product.id));
  // Fractions, NaN and numbers too large to be exact are refused here as well; NaN would otherwise
  // slip through both comparisons.
  if (!Number.isSafeInteger(amount) || amount < product.min_deposit) refuse('amount_too_small');
  if (amount > most) refuse('amount_too_large');
  const isPaidFromBalance = payment_method === 'ACCOUNT_BALANCE';
  const idle = accounts.idle(customer.id);
  if (isPaidFromBalance && balanceOf(store, idle) < amount) refuse('balance_not_enough');

  const { contracts } = stateOf(store);
  // Has to be read before the push below. The first contract gets 260001, thus the code KF260001
  // and the transfer content MVLKF260001. Numbers stay unique as long as contracts are never taken
  // off the list.
  const number = 260_001 + contracts.length;
  const now = store.clock.now();
  // A wrong code or a used-up promotion is no reason to refuse: the contract opens without the
  // extra rate.
  const { isValid: isPromoted, remaining } = promotionFor(store, customer.id, promotion_code ?? '', amount);
  makeRoom(store, customer.id, {
    productId: product.id,
    amount,
    remaining: isPromoted ? remaining : Infinity,
  });
  const contract: Contract = {
    id: `kafi-contract-${number}`,
    code: `KF${number}`,
    customerId: customer.id,
    productId: product.id,
    amount,
    promotionRate: isPromoted ? PROMOTION.rate : 0,
    isPromoted,
    status: isPaidFromBalance ? 'PROCESSING' : 'NEW',
    createdAt: now,
    updatedAt: now,
  };
  contracts.push(contract);
  // depositedAt tells decideContracts that the money is in. From the balance that is so at once;
  // otherwise it stays empty until receive sets it, and `content` is what the transfer has to say.
  recordTransaction(store, {
    customerId: customer.id,
    contractId: contract.id,
    type: 'OPEN',
    status: 'PENDING',
    amount,
    content: isPaidFromBalance ? null : `MVLKF${number}`,
    depositedAt: isPaidFromBalance ? now : undefined,
  });
  if (isPaidFromBalance) {
    move(store, { from: idle, to: accounts.contract(contract.id), amount, memo: `${contract.code} opened` });
  }
  return contract;
};

/**
 * Money that belongs to no contract is booked as a finished deposit, since there is nothing for
 * the partner to decide.
 */
const keepIdle = (store: Store, customerId: string, amount: number, memo: string) => {
  move(store, { from: OUTSIDE, to: accounts.idle(customerId), amount, memo });
  recordTransaction(store, {
    customerId,
    contractId: null,
    type: 'DEPOSIT',
    status: 'SUCCESS',
    amount,
    depositedAt: store.clock.now(),
  });
  notify(store, customerId, 'waits_at_partner', { amount, link: 'kafi/home' });
};

const receive = (store: Store, { payment, contract }: Opening) => {
  const { amount, content } = payment;
  const memo = content ?? '';
  // Set even when the contract has ended: awaitedTransfers leaves out payments with a deposit
  // time, so the same opening isn't awaited twice.
  changeTransaction(store, payment, { depositedAt: store.clock.now() });
  // The customer may have paid too late or opened another contract meanwhile. The ended contract
  // stays ended, and the money goes to the idle account.
  if (!isUnpaid(contract)) return keepIdle(store, contract.customerId, amount, memo);
  move(store, { from: OUTSIDE, to: accounts.contract(contract.id), amount, memo });
  return changeContract(store, contract, { status: 'PROCESSING' });
};

/** A transfer pays the contract that it names, unless that has ended; any other one waits in the account for a contract. */
export const awaitedTransfers = (store: Store): AwaitedTransfer[] => {
  const approved = [...stateOf(store).accounts.values()].filter(
    ({ status, customerId }) => status === 'APPROVED' && !hasLeft(store, customerId),
  );
  // Expired openings stay on the list so that a late transfer is still recognised by its content;
  // endedAt tells the two kinds apart.
  const unpaid = openings(store, ['PENDING', 'EXPIRED']).filter(({ payment }) => !payment.depositedAt);
  return approved.flatMap(({ id, customerId, number }): AwaitedTransfer[] => [
    ...unpaid
      .filter(({ contract }) => contract.customerId === customerId)
      .map((opening) => ({
        id: opening.contract.id,
        customerId,
        accountNumbers: [number],
        amount: opening.contract.amount,
        content: opening.payment.content,
        sentAt: opening.contract.createdAt + TIME_TO_TRANSFER,
        endedAt: isUnpaid(opening.contract) ? undefined : opening.contract.updatedAt,
        receive: () => receive(store, opening),
      })),
    {
      id,
      customerId,
      accountNumbers: [number],
      amount: null,
      content: null,
      // Takes amount and content from the transfer itself, as nothing was agreed beforehand.
      receive: ({ amount, content }) => keepIdle(store, customerId, amount, content),
    },
  ]);
};

/**
 * A product without a term gets no maturesAt, and renewMatured then passes the contract over. With
 * 90 days it matures at exactly startedAt + 90 * DAY.
 */
const startTerm = (contract: Contract, startedAt: number): Partial<Contract> => {
  const days = termOf(productOf(contract));
  return { startedAt, maturesAt: days === undefined ? undefined : startedAt + days * DAY };
};

/**
 * `as const` keeps the template type, which notify needs for its link; a plain string wouldn't
 * fit.
 */
const linkTo = ({ id }: Contract) => `kafi/contract-detail/${id}` as const;

/**
 * The term runs from the approval, not from the payment, so the wait for the partner earns
 * nothing.
 */
const approve = (store: Store, payment: Transaction, contract: Contract) => {
  const now = store.clock.now();
  changeTransaction(store, payment, { status: 'SUCCESS' });
  changeContract(store, contract, { status: 'APPROVED', ...startTerm(contract, now) });
  const customer = store.customers.get(contract.customerId);
  // Whoever is marked as cheating stays so, even with an approved contract.
  if (customer && customer.status !== 'cheating') customer.status = 'invested';
  const { customerId, amount, code: name } = contract;
  notify(store, customerId, 'saved', { amount, name, link: linkTo(contract) });
};

/** What was paid for it waits in the customer's account again. */
const reject = (store: Store, payment: Transaction, contract: Contract) => {
  // The opening amount is all there is to return: profit is paid in only by renewals, which need
  // an approved contract.
  const { customerId, amount, code } = contract;
  move(store, {
    from: accounts.contract(contract.id),
    to: accounts.idle(customerId),
    amount,
    memo: `${code} failed`,
  });
  changeTransaction(store, payment, { status: 'FAILED' });
  changeContract(store, contract, { status: 'FAILED' });
  notify(store, customerId, 'contract_refused', { amount, name: code, link: linkTo(contract) });
};

/** The partner decides on paid contracts; unpaid ones end when no money can be on its way any more. */
export const decideContracts = (store: Store) => {
  for (const { payment, contract } of openings(store)) {
    if (!payment.depositedAt) {
      const end = awaitUntil(contract.createdAt);
      // Recorded with the time it was due, not the time of this check, which may run much later.
      if (end <= store.clock.now()) endUnpaid(store, contract, end);
    } else if (hasActed(store, PARTNER_ACTOR, payment.depositedAt, DECISION)) {
      // Refusal hangs on the customer, so it meets all their contracts that are due for a
      // decision.
      const isRefused = stateOf(store).refusals.has(contract.customerId);
      (isRefused ? reject : approve)(store, payment, contract);
    }
  }
};

/** Whole days of the running term. */
export const daysHeld = (store: Store, { startedAt }: Contract) =>
  startedAt === undefined ? 0 : Math.floor((store.clock.now() - startedAt) / DAY);

/** What the promotion adds today. */
export const promotionRateOf = (store: Store, contract: Contract) =>
  daysHeld(store, contract) < promotedDays(productOf(contract)) ? contract.promotionRate : 0;

/** What an amount of a contract has earned after so many days, when it is not taken back early. */
export const earnedBy = (contract: Contract, amount: number, days: number) => {
  const product = productOf(contract);
  // Spreads the promotion over the whole time: with 30 promoted days out of 90, a third of its
  // rate counts. Up to the 30th day it counts in full, and day 0 is kept from dividing by zero.
  const promoted = days > 0 ? Math.min(1, promotedDays(product) / days) : 1;
  const rate = earnedRate(product, days) + contract.promotionRate * promoted;
  return { rate, ...profitOf(amount, rate, days) };
};

/**
 * Everything is dated `at`, the day the term ended, so a late run gives the same books as a
 * punctual one and leaves no gap between terms.
 */
const renew = (store: Store, contract: Contract, at: number) => {
  const { id, code, customerId } = contract;
  const days = termOf(productOf(contract)) ?? 0;
  // Worked out before the profit is paid in, on all that the contract holds. The next term then
  // earns on this profit too.
  const { interest, tax } = earnedBy(contract, heldIn(store, contract), days);
  payProfitInto(store, { account: accounts.contract(id), interest, tax, code, at });
  const of = { customerId, contractId: id, status: 'SUCCESS', createdAt: at } as const;
  recordTransaction(store, { ...of, type: 'INTEREST', amount: interest });
  recordTransaction(store, { ...of, type: 'TAX', amount: tax });
  const link = linkTo(contract);
  notify(store, customerId, 'profit', { amount: interest - tax, name: code, link, at });
  // The promotion was for the first term.
  changeContract(store, contract, { ...startTerm(contract, at), promotionRate: 0, maturedAt: at });
};

/**
 * Only a confirmed transaction that is still pending holds up the renewal; an unconfirmed one
 * doesn't.
 */
const isLeaving = (store: Store, { id, customerId }: Contract) =>
  transactionsOf(store, customerId).some(
    ({ contractId, status, confirmedAt }) => contractId === id && status === 'PENDING' && confirmedAt,
  );

/** Terms that have ended begin anew, as often as it was due. Money on its way out comes first. */
export const renewMatured = (store: Store) => {
  for (const contract of stateOf(store).contracts) {
    // Each renewal moves maturesAt on by a term until it lies ahead. A 30-day term first looked at
    // on day 65 renews for day 30 and day 60, then waits for day 90.
    while (contract.status === 'APPROVED' && (contract.maturesAt ?? Infinity) <= store.clock.now()) {
      // Leaves only this contract's loop; the others still get their turn. If it is still approved
      // once nothing is pending, a later run takes up the overdue terms.
      if (isLeaving(store, contract)) break;
      renew(store, contract, contract.maturesAt ?? 0);
    }
  }
};
