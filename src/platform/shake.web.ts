import type { FollowShakes } from './shake';

const SHAKE_FORCE = 18;
const PAUSE_MS = 1000;

/** A shaken phone; at a desk, the window's double click stands for it. */
export const followShakes: FollowShakes = (onShake) => {
  let last = 0;
  const report = () => {
    if (Date.now() - last < PAUSE_MS) return;
    last = Date.now();
    onShake();
  };
  const measure = ({ accelerationIncludingGravity: force }: DeviceMotionEvent) => {
    if (Math.hypot(force?.x ?? 0, force?.y ?? 0, force?.z ?? 0) > SHAKE_FORCE) report();
  };
  globalThis.addEventListener?.('devicemotion', measure);
  globalThis.addEventListener?.('dblclick', report);
  return () => {
    globalThis.removeEventListener?.('devicemotion', measure);
    globalThis.removeEventListener?.('dblclick', report);
  };
};
