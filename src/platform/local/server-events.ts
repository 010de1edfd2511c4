const RETRY_MS = 3000;

const wait = (signal: AbortSignal) =>
  new Promise((resolve) => {
    const timer = setTimeout(resolve, RETRY_MS);
    signal.addEventListener('abort', () => (clearTimeout(timer), resolve(undefined)));
  });

const dataOf = (event: string) =>
  event
    .split('\n')
    .filter((line) => line.startsWith('data:'))
    .map((line) => line.slice(5).trimStart())
    .join('\n');

const readOnce = async (url: string, signal: AbortSignal, onData: (data: string) => void) => {
  const response = await fetch(url, { headers: { accept: 'text/event-stream' }, signal });
  const reader = response.ok ? response.body?.getReader() : undefined;
  if (!reader) return;
  const decoder = new TextDecoder();
  let rest = '';
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    const events = (rest + decoder.decode(part.value, { stream: true })).split('\n\n');
    rest = events.pop() ?? '';
    events.map(dataOf).filter(Boolean).forEach(onData);
  }
};

/** Follows a stream of server-sent events of JSON data, and connects again when it breaks. Answers how to stop. */
export const followEvents = <Value>(url: string, onValue: (value: Value) => void): (() => void) => {
  const ending = new AbortController();
  const { signal } = ending;
  const run = async () => {
    while (!signal.aborted) {
      await readOnce(url, signal, (data) => {
        if (!signal.aborted) onValue(JSON.parse(data) as Value);
      }).catch(() => undefined);
      if (!signal.aborted) await wait(signal);
    }
  };
  void run();
  return () => ending.abort();
};
