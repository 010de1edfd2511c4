import { AppState } from 'react-native';
import { visitAgain } from '../reading';
import { store } from '../state';
import { lock, unlock } from '../state/slices/pinCode';

const LOCK_AFTER = 5 * 60_000;

/** The app's only re-lock timer. */
let running: { timer: ReturnType<typeof setTimeout>; startedAt: number; locks: boolean } | undefined;

const stop = () => {
  clearTimeout(running?.timer);
  running = undefined;
};

const end = () => {
  const locks = running?.locks;
  stop();
  if (locks) store.dispatch(lock());
};

/** A clock that was set back holds no lock off. */
const isOver = () => !!running && Math.abs(Date.now() - running.startedAt) >= LOCK_AFTER;

/** Starts the time anew. It locks only if the customer has a PIN now. */
export const startRelockTimer = () => {
  stop();
  const { user } = store.getState();
  running = {
    timer: setTimeout(end, LOCK_AFTER),
    startedAt: Date.now(),
    locks: !!user?.id && !!user.has_pin_code,
  };
};

const keepUnlocked = () => {
  const isLocked = () => store.getState().pinCode.isLocked;
  const wasLocked = isLocked();
  if (isOver()) end();
  else startRelockTimer();
  return isLocked() && !wasLocked;
};

let leftAt: number | undefined;

/** What shows may be old. An unlock is a visit by itself; whoever isn't locked out would go on with old figures. */
export const renewUnlocked = () => {
  const { user, pinCode } = store.getState();
  if (!(user?.has_pin_code && pinCode.isLocked)) visitAgain();
};

const comeBack = () => {
  const wasLong = leftAt !== undefined && Math.abs(Date.now() - leftAt) >= LOCK_AFTER;
  leftAt = undefined;
  if (wasLong) renewUnlocked();
};

/** Timers rest while the app is in the background; the time that has passed there counts all the same. */
AppState.addEventListener('change', (state) => {
  if (state !== 'active') {
    leftAt ??= Date.now();
    return;
  }
  if (isOver()) end();
  comeBack();
});

/**
 * Gives the function that tells of a touch: five minutes after the last one the app locks. It answers whether this touch
 * came too late.
 */
export const useKeepUnlockState = () => keepUnlocked;

export const resetPinCode = () => {
  stop();
  store.dispatch(unlock());
};
