import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../state';
import { keepKnown, type LastKnownState } from '../state/slices/lastKnown';

/** What is known by now, else what was known last, maybe at an earlier start; nothing when nobody has ever said it. */
export const useLastKnown = (name: keyof LastKnownState, known: boolean | undefined) => {
  const dispatch = useAppDispatch();
  const last = useAppSelector(({ lastKnown }) => lastKnown[name]);
  useEffect(() => {
    if (known !== undefined && known !== last) dispatch(keepKnown({ [name]: known }));
  }, [name, known, last, dispatch]);
  return known ?? last;
};
