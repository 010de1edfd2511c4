import { useEffect } from 'react';
import { renewUnlocked } from '@/core/session';
import { setIsConnected, useAppDispatch } from '@/core/state';
import { followNetwork } from '@/platform/network';

/** In ms: so long a returned connection has to hold before it is used to read what shows. */
const STEADY = 1000;
/** In ms: one that comes and goes has everything read no more often than that. */
const REST = 15_000;

/** Follows whether there is a network. What shows may be as old as the outage: a returned connection is a visit. */
export const useNetwork = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    let wasLost = false;
    let renewedAt = -REST;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const renew = () => {
      wasLost = false;
      renewedAt = Date.now();
      renewUnlocked();
    };
    const stop = followNetwork((isConnected) => {
      dispatch(setIsConnected(isConnected));
      clearTimeout(timer);
      wasLost ||= isConnected === false;
      // The phone may set its clock by the network that it has found.
      const rest = Math.min(REST, renewedAt + REST - Date.now());
      if (wasLost && isConnected) timer = setTimeout(renew, Math.max(STEADY, rest));
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [dispatch]);
};
