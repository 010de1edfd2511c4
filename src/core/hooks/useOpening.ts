import { noteScreen } from '../navigation';
import { showFailure } from '../toast';
import { inTime, PATIENCE, showWait } from '../utils';
import { useSending } from './useSending';

/** In ms: what `find` itself asks by `answerInTime` may be silent that long, and then it goes by what is known. */
const LIMIT = PATIENCE + 500;

/** The last answer took longer. The next one may take twice as long, so that a slow line shuts nobody out. */
let isSlow = false;

/**
 * Opens what `find` answers, such as `() => navigate(…)`, or tells why nothing opens; `find` itself does neither. Whoever
 * has gone elsewhere by then is left alone, and a server that is silent for long is given up.
 */
export const openFound = async (find: () => Promise<unknown>, mayOpen = noteScreen()) => {
  const askedAt = Date.now();
  const limit = isSlow ? 2 * LIMIT : LIMIT;
  const next = await inTime(find, limit).catch((error: unknown) => () => showFailure(error));
  isSlow = Date.now() - askedAt >= LIMIT;
  if (mayOpen() && typeof next === 'function') await next();
};

/** `openFound` for a press. What was pressed shows that it waits, when the promise is returned to it. */
export const useOpening = <Given extends unknown[]>(find: (...given: Given) => Promise<unknown>) => {
  const [start, isOpening] = useSending((...given: Given) => openFound(() => find(...given)));
  return [(...given: Given) => showWait(start(...given)), isOpening] as const;
};
