export type ServerEvent = { name: string; data: string };
type StreamRequest = { method?: 'POST'; headers?: Record<string, string>; body?: string };

const RETRY_MS = 3000;

const wait = (signal: AbortSignal) =>
  new Promise((resolve) => {
    const timer = setTimeout(resolve, RETRY_MS);
    signal.addEventListener('abort', () => (clearTimeout(timer), resolve(undefined)));
  });

const fieldOf = (event: string, field: string) =>
  event
    .split('\n')
    .filter((line) => line.startsWith(`${field}:`))
    .map((line) => line.slice(field.length + 1).trimStart())
    .join('\n');

const readEvent = (event: string): ServerEvent => ({
  name: fieldOf(event, 'event'),
  data: fieldOf(event, 'data'),
});

const readOnce = async (
  url: string,
  { headers, ...request }: StreamRequest,
  signal: AbortSignal,
  onEvent: (event: ServerEvent) => void,
) => {
  const response = await fetch(url, {
    ...request,
    headers: { ...headers, accept: 'text/event-stream' },
    signal,
  });
  const reader = response.ok ? response.body?.getReader() : undefined;
  if (!reader) return;
  const decoder = new TextDecoder();
  let rest = '';
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    const events = (rest + decoder.decode(part.value, { stream: true })).split('\n\n');
    rest = events.pop() ?? '';
    events
      .map(readEvent)
      .filter(({ data }) => data && !signal.aborted)
      .forEach(onEvent);
  }
};

/**
 * Follows a stream of server-sent events, and connects again when it breaks, each time by a new request. Answers how to
 * stop.
 */
export const followEvents = (
  url: string,
  onEvent: (event: ServerEvent) => void,
  request: () => StreamRequest = () => ({}),
): (() => void) => {
  const ending = new AbortController();
  const { signal } = ending;
  const run = async () => {
    while (!signal.aborted) {
      await readOnce(url, request(), signal, onEvent).catch(() => undefined);
      if (!signal.aborted) await wait(signal);
    }
  };
  void run();
  return () => ending.abort();
};
