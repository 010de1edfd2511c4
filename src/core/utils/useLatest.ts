import { useInsertionEffect, useRef } from 'react';

/** The value of the last drawing, for functions that outlive it. */
export const useLatest = <Value>(value: Value) => {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
};
