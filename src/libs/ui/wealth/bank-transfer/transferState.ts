import type { WBankTransferLayoutProps } from './layoutProps';

export type TransferState =
  'loading' | 'unread' | 'cancelled' | 'paid' | 'unsigned' | 'covered' | 'declared' | 'due';

/** Whether there is something to transfer; only an order that is known to be due asks for money. */
export const transferStateOf = (order: WBankTransferLayoutProps, isDeclared: boolean): TransferState => {
  if (order.loading) return 'loading';
  if (order.isCancelled) return 'cancelled';
  if (order.isUnsigned) return 'unsigned';
  if (order.amount <= 0 && order.reward_amount) return 'covered';
  if (order.isPaid) return 'paid';
  if (!order.packageId || order.amount <= 0) return 'unread';
  return isDeclared ? 'declared' : 'due';
};
