import { useEffect, useRef, useState } from 'react';
import { registerClientServices, type Repeated } from '@/core/graphql';
import { useAppSelector } from '@/core/state';
import { loadedLater } from '@/core/utils/loadedLater';
import { useIsCovered } from './lockedScreens';
import { useFocusedRoute } from './useFocusedRoute';

const Question = loadedLater(() => import('./OnceMoreQuestion').then((m) => m.OnceMoreQuestion));
/** Says on a screen that it shows the first one, which was wished for at this time. */
export const FirstOneNotice = loadedLater(() => import('./OnceMoreQuestion').then((m) => m.FirstOneNotice));

/** A screen that opens later than so many ms after the answer shows something else. */
const AT_ONCE = 5000;

let shownNext: { at: number; saidAt: number } | undefined;

/** For the screen that opens after somebody has wanted no more: the time of the first one, which it shows. */
export const takeFirstOne = () => {
  const first = shownNext;
  shownNext = undefined;
  return first && Date.now() - first.saidAt < AT_ONCE ? first.at : undefined;
};

/**
 * Asks whoever wishes for the same again, after an answer was lost, whether they want it once more. It lies above whatever
 * is open, but for the lock. Where it can't be asked, or nobody answers, no money moves, and the next press asks again.
 */
export const OnceMore = () => {
  const owner = useAppSelector(({ user, zlp }) => `${user?.id} ${zlp.phone}`);
  const isCovered = useIsCovered(useFocusedRoute());
  const [first, setFirst] = useState<Repeated>();
  const answer = useRef<(wantsMore?: boolean) => void>(undefined);

  const close = (wantsMore?: boolean) => {
    answer.current?.(wantsMore);
    answer.current = undefined;
    setFirst(undefined);
  };
  useEffect(() => {
    const askForMore = (repeated: Repeated) =>
      new Promise<boolean | undefined>((resolve) => {
        // One at a time.
        if (answer.current) return resolve(undefined);
        answer.current = resolve;
        Question.preload().then(
          () => answer.current === resolve && setFirst(repeated),
          () => close(),
        );
      });
    const showFirst = (at: number) => {
      shownNext = { at, saidAt: Date.now() };
    };
    registerClientServices({ askForMore, showFirst });
  }, []);
  // Nobody else is asked.
  useEffect(() => () => close(), [owner]);

  return <Question isWanted={!!first} first={first} isVisible={!!first && !isCovered} onAnswer={close} />;
};
