import { useCallback } from 'react';
import { useLogEvent } from './fanOut';

type Values<Key extends string> = { [Name in Key]?: unknown };

export const pick = <Key extends string>(values: Values<Key>, keys: readonly Key[]) =>
  Object.fromEntries(keys.filter((key) => key in values).map((key) => [key, values[key]]));

/** A hook for an event without parameters. */
export const plainEvent = (name: string) => () => {
  const logEvent = useLogEvent();
  return useCallback(() => logEvent(name), [logEvent]);
};

/** A hook for an event that carries exactly the listed keys of what it is given. */
export const eventWith =
  <Key extends string>(name: string, keys: readonly Key[]) =>
  () => {
    const logEvent = useLogEvent();
    return useCallback((values: Values<Key>) => logEvent(name, pick(values, keys)), [logEvent]);
  };
