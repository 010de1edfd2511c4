import { ApolloLink } from '@apollo/client';
import { Observable } from 'rxjs';
import { appGraphql, client, EndPointContext, keepRoom, stockGraphql, wsGraphql, frsGraphql } from '..';
import { roomLink } from './roomLink';

const { APP, FRSStock, Stock, WSStock } = EndPointContext;
const SECURITIES = stockGraphql(`query securities { st_partner_main_account { id } }`);
const SAVINGS = stockGraphql(
  `query savings { savings_partner(code: KAFI) { ... on SavingsPartner { id } } }`,
);
const FUNDS = stockGraphql(`query funds { mf_partner(code: "dragon_capital") { ... on MfPartner { id } } }`);
const FEE = stockGraphql(`query fee { order_trading_fee_rate }`);
const MARKET = wsGraphql(`query market { get_market_information { status } }`);
const ACCOUNT = frsGraphql(`query account { get_frs_stock_account { id } }`);
const ME = appGraphql(`query me { me { id } }`);

/** By name: the questions that have a connection. None is ever answered, unless the test does it. */
let open: { name: string; answer: () => void }[];
const names = () => open.map(({ name }) => name);

const silentServers = new ApolloLink(
  ({ operationName = '' }) =>
    new Observable((observer) => {
      const question = {
        name: operationName,
        answer: () => {
          observer.next({ data: {} });
          observer.complete();
        },
      };
      open.push(question);
      return () => {
        open = open.filter((other) => other !== question);
      };
    }),
);

const ask = (query: Parameters<typeof client.query>[0]['query'], endPoint: EndPointContext) => {
  const answered = jest.fn();
  const question = ApolloLink.execute(
    roomLink.concat(silentServers),
    { query, context: { endPoint } },
    { client },
  ).subscribe(answered);
  return { answered, leave: () => question.unsubscribe() };
};

/** Our own server answers one question after another, each after so many ms. */
const hearAfter = (...delays: number[]) => {
  for (const delay of delays) {
    ask(ME, APP);
    jest.advanceTimersByTime(delay);
    open.at(-1)!.answer();
  }
};

beforeEach(() => {
  jest.useFakeTimers();
  open = [];
  keepRoom(false);
  hearAfter(0, 0);
});
afterEach(() => jest.useRealTimers());

test('silent partners keep neither the market nor the own account waiting', () => {
  const partners = [ask(SECURITIES, Stock), ask(SAVINGS, Stock), ask(FUNDS, Stock)];
  const others = [ask(MARKET, WSStock), ask(ACCOUNT, FRSStock)];
  expect(names()).toEqual(['securities', 'savings', 'funds', 'market', 'account']);
  [...partners, ...others].forEach(({ leave }) => leave());
  expect(names()).toEqual([]);
});

test('a page that asks a silent market for much leaves connections to others', () => {
  const questions = Array.from({ length: 8 }, () => ask(MARKET, WSStock));
  expect(names()).toHaveLength(3);
  const own = ask(ACCOUNT, FRSStock);
  jest.advanceTimersByTime(1000);
  expect(names()).toEqual(['market', 'market', 'account']);
  own.leave();
  questions.forEach(({ leave }) => leave());
  expect(names()).toEqual([]);
});

test('the own account needs no time to get each connection back from a silent market', () => {
  const questions = Array.from({ length: 8 }, () => ask(MARKET, WSStock));
  jest.advanceTimersByTime(1000);
  const own = [ask(ACCOUNT, FRSStock), ask(ACCOUNT, FRSStock)];
  const answerOwn = () => open.find(({ name }) => name === 'account')!.answer();
  answerOwn();
  answerOwn();
  const next = ask(ACCOUNT, FRSStock);
  answerOwn();
  [...own, next].forEach(({ answered }) => expect(answered).toHaveBeenCalledTimes(1));
  questions.forEach(({ leave }) => leave());
});

test('a server that is back answers new questions, though old ones still hang', () => {
  const [first, second, third] = [0, 1, 2].map(() => ask(SECURITIES, Stock)) as ReturnType<typeof ask>[];
  const [oldest, old] = open;
  jest.advanceTimersByTime(4000);
  expect(open).toEqual([oldest, old]);
  jest.advanceTimersByTime(1000);
  expect(open).toEqual([oldest, expect.not.objectContaining({ answer: old!.answer })]);
  open[1]!.answer();
  expect(third!.answered).toHaveBeenCalled();
  open[1]!.answer();
  expect(second!.answered).toHaveBeenCalled();
  oldest!.answer();
  expect(first!.answered).toHaveBeenCalled();
});

test('partners that are back answer new questions, though each still has one that hangs', () => {
  const questions = [SECURITIES, SAVINGS, FUNDS].map((query) => ask(query, Stock));
  const fee = ask(FEE, Stock);
  jest.advanceTimersByTime(5000);
  expect(names()).toEqual(['securities', 'savings', 'fee']);
  open.at(-1)!.answer();
  expect(fee.answered).toHaveBeenCalled();
  expect(names()).toEqual(['securities', 'savings', 'funds']);
  questions.forEach(({ leave }) => leave());
});

test('on a slow line no question is given up just before its answer', () => {
  hearAfter(6000, 6000);
  const questions = Array.from({ length: 6 }, () => ask(MARKET, WSStock));
  for (let round = 0; round < 2; round += 1) {
    const begun = [...open];
    // It may have waited for a connection of the browser before.
    jest.advanceTimersByTime(12_000);
    expect(open).toEqual(begun);
    begun.forEach(({ answer }) => answer());
  }
  questions.forEach(({ answered }) => expect(answered).toHaveBeenCalledTimes(1));
});

test.each([
  ['one late answer', [20_000], 5000],
  ['a line that is quick again', [6000, 6000, 0], 5000],
  ['a slow line', [6000, 6000], 17_000],
  ['answers that took ever so long', [28_000, 28_000], 25_000],
])('after %s a silent firm still leaves its place', (_, delays, patience) => {
  hearAfter(...delays);
  const questions = [SECURITIES, SAVINGS, FUNDS, FEE].map((query) => ask(query, Stock));
  let waited = 0;
  for (; !names().includes('fee') && waited < 30_000; waited += 1000) jest.advanceTimersByTime(1000);
  questions.forEach(({ leave }) => leave());
  expect(waited).toBe(patience);
});
