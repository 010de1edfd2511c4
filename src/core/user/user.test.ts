import { connectBackend, signInAs } from '@/testing/backend';
import { client, EndPointContext, frsGraphql } from '../graphql';
import { store } from '../state';
import { clearCustomer, initUserInvestedStatus } from '.';

const PING = frsGraphql(`query ping { ping }`);

test('who leaves the phone leaves nothing in the store, in the cache or on its way', async () => {
  const { holdAnswer } = connectBackend();
  await signInAs('invested');
  expect(await initUserInvestedStatus()).toBeDefined();
  expect(store.getState().user).toMatchObject({ id: 'customer-invested', status: expect.any(String) });
  const context = { endPoint: EndPointContext.FRSStock };
  await client.query({ query: PING, context, fetchPolicy: 'cache-first' });
  expect(client.cache.extract()).not.toEqual({});

  const held = holdAnswer({ operation: 'invested_status' });
  const late = initUserInvestedStatus();
  await clearCustomer();
  held.answer();
  await late;

  expect(store.getState().user).toBeNull();
  expect(client.cache.extract()).toEqual({});
});
