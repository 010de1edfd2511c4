import { Accelerometer } from 'expo-sensors';

/** Calls each time the phone is shaken. Answers how to stop. */
export type FollowShakes = (onShake: () => void) => () => void;

const SHAKE_FORCE = 1.8;
const PAUSE_MS = 1000;

export const followShakes: FollowShakes = (onShake) => {
  let last = 0;
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    if (Math.hypot(x, y, z) < SHAKE_FORCE || Date.now() - last < PAUSE_MS) return;
    last = Date.now();
    onShake();
  });
  return () => subscription.remove();
};
