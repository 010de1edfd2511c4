import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { convertText2Number } from '@/core/stock';
import { t, type TextKey } from '@/core/texts';
import type { ReadState } from '@/core/utils';

export interface Source {
  /** All that can move, in dong. */
  balance: number;
  state: ReadState;
  read: () => unknown;
}

/** An amount that comes out of a balance. What would be more than that isn't taken. */
export const useAmountEntry = ({ balance, state, read }: Source, tooMuch: TextKey) => {
  // A key redraws only what shows it.
  const amount = useRef(0);
  const [error, setError] = useState<string>();
  const open = useEffectEvent(() => void read());
  useEffect(() => open(), []);

  const faultOf = (wanted: number) => {
    if (!wanted) return undefined;
    if (state !== 'read') return t('stock.frs_withdrawal.balance_unread');
    return wanted > balance ? t(tooMuch) : undefined;
  };

  const change = (text: string) => {
    const wanted = convertText2Number(text);
    const fault = faultOf(wanted);
    setError(fault);
    if (!fault) amount.current = wanted;
    if (fault && state === 'failed') void read();
    return !fault;
  };
  /** Goes on with the amount; `check` names what else may be wrong with it. */
  const confirm = (goOn: (wanted: number) => void, check?: (wanted: number) => string | undefined) => {
    const fault = faultOf(amount.current) ?? check?.(amount.current);
    setError(fault);
    if (!fault) goOn(amount.current);
  };
  return {
    error,
    change,
    confirm,
    balance: state === 'read' ? balance : undefined,
    retry: state === 'failed' ? () => void read() : undefined,
  };
};
