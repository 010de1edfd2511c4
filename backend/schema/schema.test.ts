import { fields } from '../everyField.ts';

test('every query, mutation and subscription has a resolver: without one it would answer null', () => {
  const unanswered = fields.filter(({ field }) => !field.resolve && !field.subscribe);
  expect(unanswered.map(({ endpoint, kind, field }) => `${endpoint} ${kind} ${field.name}`)).toEqual([]);
});
