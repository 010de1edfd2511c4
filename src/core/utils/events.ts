import { useEffect } from 'react';
import { useLatest } from './useLatest';

type Listener<Payload> = (payload: Payload) => void;

/** A channel on which one screen tells others of something that has happened. */
export const makeEventNotifier = <Payload = void>(name: string) => {
  const listeners = new Set<Listener<Payload>>();
  return {
    name,
    notify: (payload: Payload) => [...listeners].forEach((listener) => listener(payload)),
    /** Listens for as long as the component is there, always with the listener of its last drawing. */
    useEventListener: (listener: Listener<Payload>, _dependencies?: readonly unknown[]) => {
      const latest = useLatest(listener);
      useEffect(() => {
        const tell: Listener<Payload> = (payload) => latest.current(payload);
        listeners.add(tell);
        return () => {
          listeners.delete(tell);
        };
      }, [latest]);
    },
  };
};
