import { keyValue } from '@/platform/key-value';
import { randomUuid } from '@/platform/random';
import { secureStore } from '@/platform/secure-store';

test('texts and secrets are kept, replaced and removed', async () => {
  await keyValue.setItem('a', '1');
  await keyValue.setItem('b', '2');
  await keyValue.multiRemove(['a']);
  expect([await keyValue.getItem('a'), await keyValue.getItem('b')]).toEqual([null, '2']);

  await secureStore.set('access_token', { account: 'u1', secret: 'old' });
  await secureStore.set('access_token', { account: 'u2', secret: 'new' });
  expect(await secureStore.get('access_token')).toEqual({ account: 'u2', secret: 'new' });
  await secureStore.remove('access_token');
  expect(await secureStore.get('access_token')).toBeNull();
});

test('a new UUID is of version 4', () => {
  expect(randomUuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
});
