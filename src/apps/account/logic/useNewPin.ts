import { useLiveState } from '@/core/utils';
import { afterKey } from '@/libs/ui';

export interface NewPinOptions {
  length: number;
  /** Shown when the two entries differ. */
  mismatch: string;
  /** Says what is wrong with a PIN before it is repeated. */
  objectionTo?: (pin: string) => string | undefined;
  /** Takes the PIN that was typed twice. Gives what to tell the customer when that failed, "" for nothing. */
  onRepeated: (pin: string) => Promise<string | undefined>;
}

const EMPTY = { pin: '', repetition: '', isRepeating: false, error: '' };

/** A new PIN is typed twice, and handed over once. */
export const useNewPin = ({ length, mismatch, objectionTo, onRepeated }: NewPinOptions) => {
  const { drawn, live, change } = useLiveState({ ...EMPTY, length, isSending: false });

  const startAnew = () => change({ ...EMPTY, length });

  const choose = (key: string) => {
    const pin = afterKey(live.current.pin, key, length);
    const isComplete = pin.length === length;
    const objection = isComplete ? objectionTo?.(pin) : undefined;
    if (objection) change({ pin: '', error: objection });
    else change({ pin, error: '', isRepeating: isComplete });
  };

  const send = async (pin: string) => {
    change({ isSending: true });
    const failure = await onRepeated(pin);
    change(
      failure === undefined ? { isSending: false } : { isSending: false, repetition: '', error: failure },
    );
  };

  const repeat = (key: string) => {
    const { pin, repetition: before } = live.current;
    const repetition = afterKey(before, key, length);
    if (repetition === before) return;
    change({ repetition, error: '' });
    if (repetition.length < length) return;
    if (repetition === pin) void send(pin);
    else change({ repetition: '', error: mismatch });
  };

  const onKeyPress = (key: string) => {
    if (live.current.isSending) return;
    // The length may change while the customer types; what was typed for the other one is worth nothing.
    if (live.current.length !== length) startAnew();
    if (live.current.isRepeating) repeat(key);
    else choose(key);
  };

  /** One step back; false when there is none, and the screen itself is to be left. */
  const back = () => {
    const { isRepeating } = live.current;
    if (isRepeating) startAnew();
    return isRepeating;
  };

  const shown = drawn.length === length ? drawn : EMPTY;
  return {
    length,
    /** The entry of the present stage. */
    typed: shown.isRepeating ? shown.repetition : shown.pin,
    isRepeating: shown.isRepeating,
    error: shown.error,
    isSending: drawn.isSending,
    onKeyPress,
    back,
    startAnew,
  };
};

export type NewPin = ReturnType<typeof useNewPin>;
