import { generateUUID } from '../config';
import { sendOnce } from '.';
import { beginWish, leaveOpen, noteShown } from './wishes';

interface Made {
  id: string;
  created_at: string;
}

const breakOff = () => Promise.reject(new TypeError('Network request failed'));

test.each([
  ['a record that has an id', 'a', ({ id }: Made) => id],
  ['a record that is known by its wish alone', 'b', () => 'to the bank,500000'],
])('what the customer was told of answers no later wish for the same: %s', async (_, prefix, nameOf) => {
  const records: Made[] = [];
  const make = async () => {
    const made = { id: `${prefix}${records.length}`, created_at: new Date().toISOString() };
    records.unshift(made);
    return made;
  };
  const move = (send: () => Promise<Made>) =>
    sendOnce(
      send,
      async (isNew) => records.find((one) => isNew(one.created_at, nameOf(one))),
      (made) => [nameOf(made)],
    );
  const makeAndBreakOff = () => make().then(breakOff);

  expect((await move(make)).answer).toBe(records[0]);
  const second = await move(breakOff);
  expect(second.answer).toBeUndefined();
  await make();
  expect(await second.findOut()).toBeTruthy();
  expect((await move(makeAndBreakOff)).answer).toBeTruthy();
  expect((await move(breakOff)).answer).toBeUndefined();
});

test('two presses at once, after the first wish was seen, are one new wish', async () => {
  const made = { id: 'made', created_at: new Date().toISOString() };
  const press = (sent = {}) => beginWish(sent, 'wish', generateUUID);
  const first = await press();
  leaveOpen('wish', {
    lookUp: async (isNew) => (isNew(made.created_at, made.id) ? made : undefined),
    idsOf: ({ id }: typeof made) => [id],
  });
  await expect(press()).rejects.toThrow();
  noteShown([made]);
  const [second, third] = await Promise.all([press(), press()]);
  expect(second).not.toBe(first);
  expect(third).toBe(second);
});
