import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { ADDRESS_HEADER } from './caller.ts';
import { ConnectionLost } from './faults.ts';

type Answer = (request: Request) => Promise<Response>;

/** In bytes. A phone book has some hundred thousand. */
const LARGEST_BODY = 1_000_000;
/** A video may have twenty-five million, and a card is sent with four pictures beside it. */
const LARGEST_PICTURES = 40_000_000;
const WITH_PICTURES = /^\/(uploads|proxy|control|partner\/broker\/\w+\/check)\//;

class TooLarge extends Error {}

const readBody = async (incoming: IncomingMessage) => {
  const largest = WITH_PICTURES.test(incoming.url ?? '') ? LARGEST_PICTURES : LARGEST_BODY;
  const parts: Uint8Array[] = [];
  let size = 0;
  for await (const part of incoming as AsyncIterable<Uint8Array>) {
    size += part.byteLength;
    if (size > largest) throw new TooLarge();
    parts.push(part);
  }
  return new Uint8Array(Buffer.concat(parts));
};

/** Read whole before anything is looked at: a body that comes slowly acts on what is true when it has come. */
const toRequest = async (incoming: IncomingMessage, signal: AbortSignal) => {
  const headers = new Headers();
  for (const [name, value] of Object.entries(incoming.headers)) headers.set(name, String(value));
  headers.set(ADDRESS_HEADER, incoming.socket.remoteAddress ?? '');
  const hasBody = incoming.method !== 'GET' && incoming.method !== 'HEAD';
  return new Request(`http://${incoming.headers.host ?? 'localhost'}${incoming.url ?? '/'}`, {
    method: incoming.method,
    headers,
    signal,
    ...(hasBody && { body: await readBody(incoming) }),
  });
};

const send = async (response: Response, outgoing: ServerResponse) => {
  outgoing.writeHead(response.status, Object.fromEntries(response.headers));
  if (response.body) await pipeline(Readable.fromWeb(response.body as never), outgoing);
  else outgoing.end();
};

const serve = async (incoming: IncomingMessage, outgoing: ServerResponse, answer: Answer) => {
  const gone = new AbortController();
  outgoing.on('close', () => gone.abort());
  try {
    await send(await answer(await toRequest(incoming, gone.signal)), outgoing);
  } catch (error) {
    if (error instanceof TooLarge) return void outgoing.writeHead(413, { connection: 'close' }).end();
    if (!gone.signal.aborted && !(error instanceof ConnectionLost)) console.error(error);
    outgoing.destroy();
  }
};

/** Answers over HTTP what `answer` answers. Port 0 takes a free one. */
export const listen = async (port: number, answer: Answer) => {
  const server = createServer((incoming, outgoing) => void serve(incoming, outgoing, answer));
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, resolve);
  });
  const taken = (server.address() as AddressInfo).port;
  return { server, port: taken, origin: `http://localhost:${taken}` };
};
