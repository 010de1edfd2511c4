import { ReadableStream } from 'node:stream/web';

/** Sends one event's data, under a name where the caller follows several things at once. */
type Send = (data: string, name?: string) => void;

/** Server-sent events until the caller leaves. `subscribe` is given how to send, and answers how to stop. */
export const streamEvents = (request: Request, subscribe: (send: Send) => () => void) => {
  const encoder = new TextEncoder();
  let stop = () => {};
  const body = new ReadableStream<Uint8Array>({
    start(controller) {
      stop = subscribe((data, name) =>
        controller.enqueue(encoder.encode(`${name ? `event: ${name}\n` : ''}data: ${data}\n\n`)),
      );
      request.signal.addEventListener('abort', () => {
        stop();
        controller.error(request.signal.reason);
      });
    },
    cancel: () => stop(),
  });
  return new Response(body as never, {
    headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' },
  });
};
