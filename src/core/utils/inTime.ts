/** In ms: so long a screen waits for each firm. Then it goes on, says what is missing, and asks again. */
export const PATIENCE = 5000;

/**
 * What the work gives; rejects when that takes longer than `limit` milliseconds. A request that is given the signal
 * ends then, too.
 */
export const inTime = async <Result>(
  work: (signal: AbortSignal) => Promise<Result>,
  limit = PATIENCE,
): Promise<Result> => {
  const aborter = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error(`No answer within ${limit} ms`));
      aborter.abort();
    }, limit);
  });
  try {
    return await Promise.race([work(aborter.signal), end]);
  } finally {
    clearTimeout(timer);
  }
};

/** What is answered in time; nothing when that fails or takes longer. What still comes of it later counts, too. */
export const answerInTime = <Result>(ask: () => Promise<Result>, patience = PATIENCE) =>
  inTime(() => ask(), patience).catch(() => undefined);
