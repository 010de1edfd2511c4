import { forgetCustomer, store } from '@/core/state';
import { keyValue } from '@/platform/key-value';
import { connectBackend, signInAs } from '@/testing/backend';
import {
  appGraphql,
  beginWish,
  client,
  recallWishes,
  registerClientServices,
  sendOnce,
  stockGraphql,
  tellStock,
  type Repeated,
  type SentOnce,
} from '.';

interface Made {
  id: string;
  created_at: string;
}

let backend: ReturnType<typeof connectBackend>;
let records: Made[];
/** By the request ids that the server has had. */
let answered: Map<string, Promise<Made>>;
let asked: Repeated[];
/** Of which times the customer is told that they see the first one. */
let shown: number[];
let wantsMore: boolean | undefined;

beforeEach(() => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  [records, answered, asked, shown, wantsMore] = [[], new Map(), [], [], false];
  registerClientServices({
    askForMore: async (first) => {
      asked.push(first);
      return wantsMore;
    },
    showFirst: (at) => void shown.push(at),
  });
});

const pass = (minutes: number) => backend.control.clock.advance({ minutes });
const breakOff = () => Promise.reject(new TypeError('Network request failed'));
const make = async () => {
  const made = {
    id: `made ${records.length}`,
    created_at: new Date(backend.store.clock.now()).toISOString(),
  };
  records.unshift(made);
  return made;
};

/** For records without an id. */
const SHARED = 'to the bank,500000';

test.each([
  ['a record that has an id', ({ id }: Made) => id],
  ['a record that is known by its wish alone', () => SHARED],
])('what the customer was told of answers no later wish for the same: %s', async (_, nameOf) => {
  const move = (send: () => Promise<Made>) =>
    sendOnce(send, async (isNew) => records.find((one) => isNew(one.created_at, nameOf(one))), {
      idsOf: (made) => [nameOf(made)],
      sharedName: SHARED,
    });
  const makeAndBreakOff = () => make().then(breakOff);

  expect((await move(make)).answer).toBe(records[0]);
  const second = await move(breakOff);
  expect(second.answer).toBeUndefined();
  await make();
  expect(await second.findOut()).toBeTruthy();
  expect((await move(makeAndBreakOff)).answer).toBeTruthy();
  expect((await move(breakOff)).answer).toBeUndefined();
});

test('a record that a partner dates later than the customer was told of it is still no other one', async () => {
  const order = (send: () => Promise<Made>) =>
    sendOnce(
      send,
      async (isNew) =>
        records.find(({ created_at, id }) => isNew(created_at.replace(/:\d\d\.\d+Z/, ':59Z'), id)),
      { idsOf: ({ id }) => [id] },
    );
  backend.control.clock.advance({ seconds: 60 - (new Date(backend.store.clock.now()).getSeconds() % 60) });
  expect((await order(make)).answer).toBeTruthy();
  backend.control.clock.advance({ seconds: 30 });
  expect((await order(breakOff)).answer).toBeUndefined();
});

test('what a partner pays out the next morning is not the same wish of the evening before, which got lost', async () => {
  let paidAt: string | undefined;
  const withdraw = (send: () => Promise<Made>) =>
    sendOnce<Made>(
      async ({ wish: sent }: SentOnce) => {
        await beginWish(sent, 'withdrawn');
        return send();
      },
      async (isNew) => records.find(({ id }) => isNew(paidAt, id)),
      { idsOf: ({ id }) => [id], again: { kind: 'withdrawal', what: '1 đ' } },
    );
  await withdraw(make);
  pass(10);
  expect((await withdraw(breakOff)).answer).toBeUndefined();
  pass(17 * 60);
  paidAt = new Date(backend.store.clock.now()).toISOString();
  expect((await withdraw(make)).answer).toBe(records[0]);
  expect([records.length, asked.length]).toEqual([2, 0]);
});

test('who wishes for two without ids, of which the second did not get through at once, is not asked about a third', async () => {
  const move = (send: () => Promise<Made>) =>
    sendOnce<Made>(
      async ({ wish: sent }: SentOnce) => {
        await beginWish(sent, 'moved');
        return send();
      },
      async (isNew) => records.find((one) => isNew(one.created_at, SHARED)),
      { idsOf: () => [SHARED], sharedName: SHARED, again: { kind: 'transfer', what: '1 đ' } },
    );
  await move(make);
  backend.control.clock.advance({ seconds: 5 });
  expect((await move(breakOff)).answer).toBeUndefined();
  pass(1);
  expect((await move(make)).answer).toBe(records[0]);
  expect([records.length, asked.length]).toEqual([2, 0]);
});

/** A wish for the same at a server that knows ids. Of its answer and of the looks for it, so many are lost. */
const wish = ({ isLost = false, looksLost = 0 } = {}) => {
  let lost = looksLost;
  return sendOnce<Made>(
    async ({ wish: sent }: SentOnce) => {
      const id = await beginWish(sent, 'the same');
      const made = answered.get(id) ?? make();
      answered.set(id, made);
      await made;
      return isLost ? breakOff() : made;
    },
    async (isNew) => {
      lost -= 1;
      return lost >= 0 ? breakOff() : records.find((one) => isNew(one.created_at, one.id));
    },
    { idsOf: ({ id }) => [id], again: { kind: 'withdrawal', what: '1 đ' } },
  );
};

test('while nobody knows it is one wish; when it has come true, the customer is asked, and told of the first', async () => {
  const at = backend.store.clock.now();
  await wish({ isLost: true, looksLost: 1 });
  pass(1);
  expect((await wish({ isLost: true, looksLost: 2 })).answer).toBeUndefined();
  expect([records.length, asked]).toEqual([1, []]);
  pass(1);
  expect((await wish()).answer).toBe(records[0]);
  expect([records.length, asked]).toEqual([1, [{ kind: 'withdrawal', what: '1 đ', at }]]);
  expect(shown).toEqual([at]);
});

test('a repetition that is answered as the first time is asked about, too', async () => {
  await wish({ isLost: true, looksLost: 1 });
  pass(1);
  wantsMore = true;
  expect((await wish({ looksLost: 1 })).answer).toBe(records[0]);
  expect([records.length, asked.length, shown.length]).toEqual([2, 1, 0]);
});

/** A wish for the same, of whose looks some are lost; the first record may have come to nothing. */
const wishAndLook = (send: () => Promise<Made>, isLookLost: boolean[], isFirstOver = false) => {
  const lost = [...isLookLost];
  return sendOnce<Made>(
    async ({ wish: sent }: SentOnce) => {
      await beginWish(sent, 'looked for');
      return send();
    },
    async (isNew) =>
      lost.shift() ? breakOff() : records.find((one) => isNew(one.created_at, one.id, isFirstOver)),
    { idsOf: ({ id }) => [id], again: { kind: 'withdrawal', what: '1 đ' } },
  );
};

test('who knows that there was nothing before the repetition is not asked, though the next look is lost', async () => {
  await wishAndLook(breakOff, []);
  pass(1);
  expect((await wishAndLook(make, [false, true])).answer).toBe(records[0]);
  expect(asked).toHaveLength(0);
});

test('a first one that has come to nothing is not told as received when the server repeats its answer', async () => {
  await wishAndLook(() => make().then(breakOff), [true]);
  pass(1);
  expect((await wishAndLook(async () => records[0]!, [true, false], true)).answer).toBeUndefined();
  expect((await wishAndLook(make, [], true)).answer).toBe(records[0]);
  expect([records.length, asked.length]).toEqual([2, 0]);
});

test('as long as nobody has answered the question, or can read what was done, each try asks again', async () => {
  await wish({ isLost: true, looksLost: 1 });
  pass(1);
  wantsMore = undefined;
  expect((await wish()).answer).toBeUndefined();
  expect((await wish({ looksLost: 2 })).answer).toBeUndefined();
  wantsMore = false;
  expect((await wish({ looksLost: 2 })).answer).toBe(records[0]);
  expect([records.length, asked.length]).toEqual([1, 3]);
  await wish();
  expect([records.length, asked.length]).toEqual([2, 3]);
});

const PING_STOCK = stockGraphql(`mutation ping { ping }`);

test('what a server has had and has nothing to show for is wished for anew by who says so', async () => {
  await signInAs('invested');
  const order = () =>
    sendOnce(
      async (context) => (await tellStock(PING_STOCK, {}, context)).data?.ping,
      async () => undefined,
      { again: { kind: 'purchase', what: '1 FPT' } },
    );
  backend.control.faults.add({ kind: 'lost', operation: 'ping', times: 1 });
  expect((await order()).answer).toBeUndefined();
  pass(10);
  expect((await order()).answer).toBeUndefined();
  expect(asked).toHaveLength(0);
  pass(10);
  expect((await order()).answer).toBeUndefined();
  wantsMore = true;
  expect((await order()).answer).toBeTruthy();
  expect(asked).toHaveLength(2);
});

test('a first one that is late is found, though its repetition was refused when there was nothing yet', async () => {
  await signInAs('invested');
  const order = () =>
    sendOnce<Made>(
      async (context) => (await client.mutate({ mutation: PING, context })).data?.ping as never,
      async (isNew) => records.find((one) => isNew(one.created_at, one.id)),
      { idsOf: ({ id }) => [id], again: { kind: 'purchase', what: '1 đ' } },
    );
  backend.control.faults.add({ kind: 'unreachable', operation: 'ping', times: 1 });
  expect((await order()).answer).toBeUndefined();
  backend.control.faults.add({ kind: 'refusing', operation: 'ping', message: 'too_many_requests', times: 1 });
  expect((await order()).refusal).toBeTruthy();
  await make();
  pass(1);
  expect((await order()).answer).toBe(records[0]);
  expect(asked).toHaveLength(1);
});

test('a wish that was sent again with a new access token is no repetition: its refusal is told', async () => {
  await signInAs('invested');
  const lookUp = jest.fn(breakOff);
  const order = () =>
    sendOnce(async (context) => (await client.mutate({ mutation: PING, context })).data?.ping, lookUp);
  pass(20);
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    const isPing = String(request[1]?.body).includes('mutation ping');
    return isPing && answer.ok ? Response.json({ errors: [{ message: 'wrong_pin' }], data: null }) : answer;
  };
  expect((await order()).refusal).toMatchObject({ message: 'wrong_pin' });
  globalThis.fetch = fetch;
  await order();
  const [first, renewed, next] = pingIds();
  expect([renewed === first, next === first, lookUp.mock.calls.length]).toEqual([true, false, 0]);
});

test('two presses at once are one wish', async () => {
  const answers = await Promise.all([wish(), wish()]);
  expect(answers.map(({ answer }) => answer)).toEqual([records[0], records[0]]);
  expect(records).toHaveLength(1);
});

const PING = appGraphql(`mutation ping { ping }`);
/** The code stands among the variables, or beside the wish. */
const ping = (name: string, beside?: string[]) =>
  sendOnce(
    async (context) =>
      (await client.mutate({ mutation: PING, variables: { [name]: '135790' } as never, context })).data,
    async () => undefined,
    { beside },
  );
/** By which the server has known each of them. */
const pingIds = () =>
  backend.sent.flatMap(({ body, headers }) =>
    body.includes('mutation ping') ? [headers.get('x-request-id')] : [],
  );

test('an answer that tells nothing leaves the wish open', async () => {
  await signInAs('invested');
  const { fetch } = globalThis;
  const order = () =>
    sendOnce(
      async (context) => (await client.mutate({ mutation: PING, context })).data?.ping,
      () => breakOff(),
    );
  globalThis.fetch = (...request) => fetch(...request).then(() => Response.json({ data: { ping: null } }));
  expect((await order()).answer).toBeUndefined();
  globalThis.fetch = fetch;
  expect((await order()).answer).toBeTruthy();
  await order();
  const [first, again, next] = pingIds();
  expect(again).toBe(first);
  expect(next).not.toBe(first);
});

const kept = async () => (await keyValue.getItem('open_wishes')) ?? '';

test('an open wish outlives the app and a sign-out, and belongs to its customer; no code is kept', async () => {
  const wishUnheard = async (as: 'invested' | 'premium') => {
    await recallWishes();
    await signInAs(as);
    backend.control.faults.add({ kind: 'lost', operation: 'ping', times: 1 });
    await ping('pin_code', ['pin_code']);
  };
  await wishUnheard('invested');
  await wishUnheard('premium');
  await wishUnheard('invested');
  const [first, others, again] = pingIds();
  expect(others).not.toBe(first);
  expect(again).toBe(first);
  expect(JSON.parse(await kept()).open).toHaveLength(2);

  await ping('pinCode');
  expect(pingIds()).toHaveLength(3);
  await keyValue.setItem('open_wishes', '{"open":');
  await wishUnheard('invested');
  expect(pingIds()).toHaveLength(4);
});
