import { inTime } from '../utils';

/** In ms: so long a screen waits for one of several firms. */
const PATIENCE = 5000;

/** What is answered in time; nothing when that fails or takes longer. What still comes of it later counts, too. */
export const answerInTime = <Result>(ask: () => Promise<Result>, patience = PATIENCE) =>
  inTime(() => ask(), patience).catch(() => undefined);
