/*
 * Signs a seeded customer in to a new backend and compares the answer of `me` with the seed.
 */
import { createBackend, seededCustomers } from '../index.ts';
import { ask, signInAs } from '../testing.ts';

test('a customer signs in and reads the own record', async () => {
  const backend = createBackend();
  const token = await signInAs(backend, 'verified');
  // The query names no customer, so the token has to tell whose record this is.
  const { data } = await ask(backend, 'app', '{ me { id phone pin_type } }', { token });
  expect(data.me).toEqual({
    id: seededCustomers.verified.id,
    phone: seededCustomers.verified.phone,
    pin_type: '6-digit',
  });
});
