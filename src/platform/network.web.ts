import type { FollowNetwork } from './network';

const EVENTS = ['online', 'offline'] as const;

export const followNetwork: FollowNetwork = (onChange) => {
  const report = () => onChange(globalThis.navigator?.onLine ?? true);
  report();
  EVENTS.forEach((event) => globalThis.addEventListener?.(event, report));
  return () => EVENTS.forEach((event) => globalThis.removeEventListener?.(event, report));
};
