import { supportTiles } from '../components/support/guides';
import { formatHeaderFirstName } from './formatHeaderFirstName';
import { shortcutsOf } from './shortcuts';

test('shortcuts stand in their configured order, equal ones as built in, without what is off or hidden', () => {
  const on = { enabled: true, order: 2 };
  const settings = { sa: on, st: on, mf: { order: 0 }, is: on, ref: { ...on, order: 1, tag: 'Mới' } };
  const shortcuts = shortcutsOf(settings, { is: true });
  expect(shortcuts.map(({ type, tag }) => type + tag)).toEqual(['refMới', 'sa', 'st']);
});

test('configured guides replace our own; none of them active means none', () => {
  const tile = (text: string, order: number, active = true) => ({ text, order, active, icon: 'faStar' });
  const texts = (tiles?: ReturnType<typeof tile>[]) => supportTiles(tiles).map(({ text }) => text);
  expect(texts([tile('b', 2), tile('off', 0, false), tile('a', 1)])).toEqual(['a', 'b']);
  expect(texts([tile('off', 0, false)])).toEqual([]);
  expect(texts()).toHaveLength(6);
  expect(supportTiles([{ ...tile('a', 1), icon: 'faUnknown' }])[0]?.icon).toBeUndefined();
});

test.each([
  ['Anh', 'Anh'],
  ['Minh Anh', 'Minh Anh'],
  ['A B C D', 'C D'],
  ['', undefined],
])('"%s" is greeted as %s', (name, greeting) => {
  expect(formatHeaderFirstName(name)).toBe(greeting);
});
