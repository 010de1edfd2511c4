import { useEffect, useEffectEvent, useState } from 'react';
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
  const [amount, setAmount] = useState(0);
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
    if (!fault) setAmount(wanted);
    if (fault && state === 'failed') void read();
    return !fault;
  };
  /** Whether the amount can go on; `check` names what else is wrong with it. */
  const confirm = (check?: (wanted: number) => string | undefined) => {
    const fault = faultOf(amount) ?? check?.(amount);
    setError(fault);
    return !fault;
  };
  return { amount, error, change, confirm, balance: state === 'read' ? balance : undefined };
};
