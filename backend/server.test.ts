import { spawn, spawnSync, type ChildProcess } from 'node:child_process';
import { copyFileSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { once } from 'node:events';
import { request, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { pathOf } from './schema/read.ts';
import { API_KEY, ask, signInAs } from './testing.ts';

let server: ChildProcess;
let origin: string;
const SNAPSHOT = join(mkdtempSync(join(tmpdir(), 'backend-')), 'snapshot');

/** As a developer starts it: Node runs the files as they are written. */
const start = async () => {
  server = spawn('node', [join(__dirname, 'server.ts')], { env: { ...process.env, PORT: '0', SNAPSHOT } });
  let errors = '';
  server.stderr!.on('data', (part) => (errors += part));
  const started = new Promise<string>((resolve) =>
    server.stdout!.once('data', (part) => resolve(String(part))),
  );
  const ended = new Promise<string>((resolve) => server.once('exit', () => resolve(errors)));
  const said = await Promise.race([started, ended]);
  origin = /http:\S+/.exec(said)?.[0] ?? said;
};

beforeAll(start);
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

const subscribe = async (authToken: string, query = 'subscription { ping }') => {
  const client = createClient({
    url: `${origin.replace('http', 'ws')}/graphql/socket`,
    webSocketImpl: WebSocket,
    connectionParams: { authToken },
    retryAttempts: 0,
  });
  try {
    for await (const event of client.iterate({ query })) return event.data ?? event.errors?.[0]?.message;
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
  // Nothing is changed, or asked, past what requests are held to.
  expect(await subscribe(access_token, 'mutation { ping }')).toBe('invalid_request_signature');
});

test('who takes the session over ends what the other phone still listens to', async () => {
  const { access_token } = (await signInAs(listening, 'premium')).data.signin_v2;
  const answers = await new Promise<IncomingMessage>((resolve, reject) => {
    const headers = {
      authorization: `Bearer ${access_token}`,
      'x-mavelo-api-key': API_KEY,
      'content-type': 'application/json',
      accept: 'text/event-stream',
    };
    const query = 'subscription { news_chat_subscribed(topicId: 1) { message } }';
    const sent = request(origin + pathOf('news-chat'), { method: 'POST', headers }, resolve);
    sent.on('error', reject).end(JSON.stringify({ query }));
  });
  expect(answers.statusCode).toBe(200);
  const socket = new WebSocket(`${origin.replace('http', 'ws')}/graphql/socket`, 'graphql-transport-ws');
  await once(socket, 'open');
  socket.send(JSON.stringify({ type: 'connection_init', payload: { authToken: access_token } }));
  expect(String((await once(socket, 'message'))[0])).toContain('connection_ack');

  const ended = Promise.all([text(answers), once(socket, 'close')]);
  const { error } = await signInAs(listening, 'premium', 'second phone');
  const { reLoginToken } = error!.details;
  await ask(listening, `mutation { re_login(input: { re_login_token: "${reLoginToken}" }) { flow } }`);
  const [, [code]] = await ended;
  expect(code).toBe(4403);
});

test('what was answered stays done when the process is killed at once, and is done once', async () => {
  const { access_token: token } = (await signInAs(listening, 'withoutPin')).data.signin_v2;
  const create = () =>
    ask(listening, 'mutation { create_pin_code(input: { pin_code: "246810" }) }', {
      token,
      headers: { 'x-request-id': 'the only one' },
    });
  expect((await create()).data).toEqual({ create_pin_code: true });
  const ended = new Promise((resolve) => server.once('exit', resolve));
  server.kill('SIGKILL');
  await ended;
  writeFileSync(`${SNAPSHOT}.new`, 'half a file');
  await start();
  expect((await ask(listening, '{ me { has_pin_code } }', { token })).data.me.has_pin_code).toBe(true);
  expect((await create()).error?.message).toBe('duplicate_request_id');
});

test('what is kept stays in its place when the server can not listen, and is set aside when it can not be read', () => {
  const folder = mkdtempSync(join(tmpdir(), 'backend-'));
  const file = join(folder, 'snapshot');
  const startInVain = () =>
    spawnSync('node', [join(__dirname, 'server.ts')], {
      env: { ...process.env, PORT: '99999', SNAPSHOT: file },
    });
  copyFileSync(SNAPSHOT, file);
  startInVain();
  expect(readdirSync(folder)).toContain('snapshot');
  writeFileSync(file, 'nonsense');
  startInVain();
  expect(readdirSync(folder)).not.toContain('snapshot');
  expect(readdirSync(folder)).toContainEqual(expect.stringContaining('snapshot.unreadable'));
});
