/*
 * Signs a seeded customer in through the GraphQL mutation with one push token, follows that
 * token's stream over HTTP, and reads what the backend's control sends there. The session is then
 * refreshed with another token, and the next push has to come out on the stream of that one.
 */
import { createBackend, seededCustomers } from '../index.ts';
import { ask } from '../testing.ts';

test('a push reaches the phone that the customer is signed in on, also under a new token', async () => {
  const backend = createBackend();
  const { phone, password } = seededCustomers.verified;
  const credentials = `email: "${phone}", password: "${password}"`;
  const { data } = await ask(
    backend,
    `mutation { signin_v2(input: { ${credentials}, fcm_token: "first" }) { access_token refresh_token } }`,
  );
  const { access_token, refresh_token } = data.signin_v2;
  const follow = async (token: string) => {
    const response = await backend.fetch(`http://localhost:4000/push/follow?token=${token}`);
    // A stream gives out only one reader at a time, so one is kept here and each call of the
    // returned function reads the next chunk, which has to hold one whole event.
    const reader = response.body!.getReader();
    return async () =>
      JSON.parse(new TextDecoder().decode((await reader.read()).value).slice('data: '.length));
  };
  const message = (title: string) => ({ notification: { title }, data: { screen: 'home' } });

  const first = await follow('first');
  backend.control.push.send({ to: phone, ...message('Một') });
  expect(await first()).toEqual(message('Một'));

  const tokens = `access_token: "${access_token}", refresh_token: "${refresh_token}", client_id: "app"`;
  await ask(
    backend,
    `mutation { refresh_token(input: { ${tokens}, fcm_token: "second" }) { access_token } }`,
  );
  const second = await follow('second');
  backend.control.push.send({ to: phone, ...message('Hai') });
  expect(await second()).toEqual(message('Hai'));
});
