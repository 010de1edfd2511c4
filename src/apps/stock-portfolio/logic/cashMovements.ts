import type { TextKey } from '@/core/texts';
import type { MovementStatus } from '@/libs/ui';

interface Movement {
  /** "DEPOSIT" for money that comes in. */
  type?: string | null;
  status?: string | null;
  /** Where the money came from or went; of a payment for a basket its name, as JSON. */
  transfer_message?: string | null;
  deposit_transaction_id?: string | null;
  withdraw_transaction_id?: string | null;
}

// The servers' tables name the texts of deposits after withdrawals, and the other way round.
const STATUS_TEXTS: Record<'deposit' | 'withdrawal' | 'basket', Record<MovementStatus, TextKey>> = {
  deposit: {
    success: 'stock.portfolio_cash_history_tab.success_withdrawal_history_label',
    failed: 'stock.portfolio_cash_history_tab.close_withdrawal_history_label',
    pending: 'stock.portfolio_cash_history_tab.peding_withdrawal_history_label',
  },
  withdrawal: {
    success: 'stock.portfolio_cash_history_tab.success_deposit_history_label',
    failed: 'stock.portfolio_cash_history_tab.failed_deposit_history_label',
    pending: 'stock.portfolio_cash_history_tab.pending_deposit_history_label',
  },
  basket: {
    success: 'stock.portfolio_cash_history_tab.success_register_theme_label',
    failed: 'stock.portfolio_cash_history_tab.failure_register_theme_label',
    pending: 'stock.portfolio_cash_history_tab.pending_register_theme_label',
  },
};

const basketIn = (message: string): string => {
  if (!message.includes('themeName')) return '';
  try {
    return String((JSON.parse(message) as { themeName?: unknown } | null)?.themeName ?? '');
  } catch {
    return '';
  }
};

/** What the row of a cash movement says beside its title and amount. */
export const cashFacts = ({ type, status, transfer_message, ...ids }: Movement) => {
  const message = transfer_message ?? '';
  const basket = basketIn(message);
  const isDeposit = type === 'DEPOSIT';
  const kind = type !== 'WITHDRAW' ? 'deposit' : basket ? 'basket' : 'withdrawal';
  const outcome: MovementStatus =
    status === 'SUCCESS' ? 'success' : status === 'FAILED' ? 'failed' : 'pending';
  const isOurs = message.startsWith('from_savings') || message.startsWith('cash_dividend');
  const shownDeposit = isDeposit && isOurs ? ids.deposit_transaction_id : undefined;
  const shownWithdrawal = kind === 'withdrawal' ? ids.withdraw_transaction_id : undefined;
  return {
    basket,
    isDeposit,
    id: shownDeposit ?? shownWithdrawal ?? undefined,
    outcome,
    statusText: STATUS_TEXTS[kind][outcome],
  };
};
