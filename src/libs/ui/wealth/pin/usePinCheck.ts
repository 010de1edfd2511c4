import { useEffect, useRef } from 'react';
import { repeat } from '@/core/reading';
import {
  checkIsBlock,
  getKYCState,
  useOwnPinLength,
  useVerifyPinCode,
  type PinVerdict,
} from '@/core/session';
import { updateUserInfo, useAppDispatch, useAppSelector } from '@/core/state';
import { t, tx } from '@/core/texts';
import { serverNow, useLatest, useLiveState } from '@/core/utils';
import { DEFAULT_REMAINING_ATTEMPTS } from '../../constants/savings';
import { afterKey } from './afterKey';

export interface PinCheckOptions {
  /** Goes on with the PIN that was right. Until it has finished, the pad takes no key; then it is empty. */
  onCorrect: (pin: string) => unknown;
  /** Minds a block from before, too; else only the answers to this screen block it. */
  mindsEarlierBlock?: boolean;
}

const FRESH = {
  pin: '',
  error: '',
  isChecking: false,
  remainAttempts: DEFAULT_REMAINING_ATTEMPTS,
  /** The block that this screen was told of. */
  unblockAt: undefined as PinVerdict['unblockAt'],
  pinBlockDuration: 0,
};

/** The servers' clock is known to about two seconds, in ms. */
const AFTER_BLOCK = 3000;

/** Whoever has waited for the end of a block can type at once, also on a phone where the app has stayed open. */
const useEndOfBlock = (blockEnd: string | null | undefined, onEnd: () => void) => {
  const latest = useLatest(onEnd);
  useEffect(() => {
    if (!blockEnd || !checkIsBlock(blockEnd)) return undefined;
    const left = Date.parse(blockEnd) - serverNow();
    const timer = setTimeout(() => latest.current(), left + AFTER_BLOCK);
    return () => clearTimeout(timer);
  }, [blockEnd, latest]);
};

/** How often the server is asked whether support has lifted a block, in ms. */
const LIFTED = 10_000;

const useLiftedBlock = (isBlocked: boolean, onLifted: () => void) => {
  const latest = useLatest(onLifted);
  useEffect(() => {
    if (!isBlocked) return undefined;
    return repeat(async () => {
      const user = await getKYCState();
      if (user && !user.pin_enable_manual_unblock && !checkIsBlock(user.pin_unblock_at)) latest.current();
    }, LIFTED);
  }, [isBlocked, latest]);
};

const textOf = ({ failure, remainAttempts }: PinVerdict, allowed: number) => {
  const refusal = failure?.graphQLErrors?.[0]?.message;
  if (refusal) return tx(refusal);
  if (failure) return t('verify_pin.check_failed');
  if (remainAttempts === allowed - 1) return t('verify_pin.invalid_pin_code', { attempts: allowed });
  return t('verify_pin.invalid_pin_with_attempts', {
    remainAttempts,
    wrongAttempts: allowed - remainAttempts,
  });
};

const useIsOpen = () => {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
};

/** The customer's own PIN, typed and checked: what every screen does that asks for it. */
export const usePinCheck = ({ onCorrect, mindsEarlierBlock = false }: PinCheckOptions) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.user);
  const length = useOwnPinLength();
  const { verifyPin } = useVerifyPinCode();
  const { drawn, live, change } = useLiveState(FRESH);
  const latest = useLatest({ onCorrect, user });
  const isOpen = useIsOpen();

  const refuse = (verdict: PinVerdict) => {
    const { remainAttempts, unblockAt, pinBlockDuration } = verdict;
    const allowed = latest.current.user?.pin_allowed_attempts ?? 0;
    // Whoever reads that it was wrong can type at once.
    change({ pin: '', error: textOf(verdict, allowed), remainAttempts, isChecking: false });
    if (!unblockAt) return;
    change({ unblockAt, pinBlockDuration });
    dispatch(
      updateUserInfo({
        pin_unblock_at: unblockAt,
        pin_enable_manual_unblock: false,
        pin_blocking_duration: pinBlockDuration,
      }),
    );
  };

  const check = async (pin: string) => {
    const verdict = await verifyPin(pin);
    if (!verdict.isValid) return refuse(verdict);
    if (latest.current.user?.pin_unblock_at) dispatch(updateUserInfo({ pin_unblock_at: null }));
    // Whoever has left the screen meanwhile has given up what it led to.
    if (isOpen.current) await latest.current.onCorrect(pin);
    change({ pin: '' });
  };

  const onKeyPress = (key: string) => {
    if (live.current.isChecking) return;
    const pin = afterKey(live.current.pin, key, length);
    const isComplete = pin.length === length && pin !== live.current.pin;
    change({ pin, error: '', isChecking: isComplete });
    if (isComplete) void check(pin).finally(() => change({ isChecking: false }));
  };

  const { remainAttempts, unblockAt } = drawn;
  const earlierBlock = mindsEarlierBlock ? user?.pin_unblock_at : undefined;
  const isBlocked = remainAttempts === 0 || !!checkIsBlock(unblockAt || earlierBlock);
  /** Nothing when only support can lift the block. */
  const blockEnd = user?.pin_enable_manual_unblock ? undefined : unblockAt || user?.pin_unblock_at;
  useEndOfBlock(isBlocked ? blockEnd : undefined, () => change(FRESH));
  useLiftedBlock(isBlocked, () => change(FRESH));

  return {
    pin: drawn.pin,
    error: drawn.error,
    isChecking: drawn.isChecking,
    length,
    onKeyPress,
    isBlocked,
    blockEnd,
    blockingDuration: drawn.pinBlockDuration || (user?.pin_blocking_duration ?? 0),
  };
};

export type PinCheck = ReturnType<typeof usePinCheck>;
