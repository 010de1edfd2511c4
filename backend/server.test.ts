import { spawn, type ChildProcess } from 'node:child_process';
import { request } from 'node:http';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { signInAs, ask } from './testing.ts';

let server: ChildProcess;
let origin: string;

/** As a developer starts it: Node runs the files as they are written. */
beforeAll(async () => {
  server = spawn('node', [join(__dirname, 'server.ts')], { env: { ...process.env, PORT: '0' } });
  let errors = '';
  server.stderr!.on('data', (part) => (errors += part));
  const started = new Promise<string>((resolve) =>
    server.stdout!.once('data', (part) => resolve(String(part))),
  );
  const ended = new Promise<string>((resolve) => server.once('exit', () => resolve(errors)));
  const said = await Promise.race([started, ended]);
  origin = /http:\S+/.exec(said)?.[0] ?? said;
});

afterAll(() => void server.kill());

/** The tests' own `fetch` belongs to the phone's world, so this one goes over Node's HTTP. */
const listening = {
  fetch: (input: string | URL | Request, { headers, body }: RequestInit = {}) =>
    new Promise<Response>((resolve, reject) => {
      const url = String(input).replace('http://localhost:4000', origin);
      const sent = request(url, { method: 'POST', headers: headers as Record<string, string> }, (answer) => {
        text(answer).then((read) => resolve(new Response(read, { status: answer.statusCode })), reject);
      });
      sent.on('error', reject).end(body);
    }),
};

const subscribe = async (authToken: string) => {
  const client = createClient({
    url: `${origin.replace('http', 'ws')}/graphql/socket`,
    webSocketImpl: WebSocket,
    connectionParams: { authToken },
    retryAttempts: 0,
  });
  try {
    for await (const event of client.iterate({ query: 'subscription { ping }' })) return event.data;
  } catch (error) {
    return (error as { code?: number }).code;
  } finally {
    await client.dispose();
  }
};

test('the server answers requests and subscriptions, and refuses a socket with a bad token', async () => {
  const { access_token } = (await signInAs(listening, 'verified')).data.signin_v2;
  expect((await ask(listening, '{ me { first_name } }', { token: access_token })).data.me.first_name).toBe(
    'Hà',
  );
  expect(await subscribe(access_token)).toEqual({ ping: true });
  expect(await subscribe('nonsense')).toBe(4403);
});
