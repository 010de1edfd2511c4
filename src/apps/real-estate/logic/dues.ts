import type { CurrentManagementFee } from '@/core/state/slices/re';
import { formatDate, normalizeDate, serverNow } from '@/core/utils';
import type { PackageDetail } from '../api/packages';

type Fees = PackageDetail['management_fee_schedule'];

type Dated = { date: string | null };

const byDate = (one: Dated, other: Dated) =>
  normalizeDate(one.date).valueOf() - normalizeDate(other.date).valueOf();

/** Whether the whole day on which something was due is over. */
export const isPast = (date: string | null) => normalizeDate(date).isBefore(serverNow(), 'day');

/** Whether something is due later than in a month: nobody has to pay it now. */
export const isFar = (date: string | null) =>
  normalizeDate(date).isAfter(normalizeDate(serverNow()).add(1, 'month'), 'day');

/** The earliest instalment and fee that are still to be paid. */
export const nextDues = ({ installments, management_fee_schedule }: PackageDetail) => ({
  installment: installments?.filter(({ amount }) => amount !== 0).toSorted(byDate)[0],
  fee: management_fee_schedule?.filter(({ status }) => status !== 'approved').toSorted(byDate)[0],
});

/** The fee that is due next, or the last one once all are paid. */
export const currentFee = (
  fees: Fees,
  words: { paid: string; unpaid: string },
): CurrentManagementFee | null => {
  const open = fees?.findIndex(({ status }) => status !== 'approved') ?? -1;
  const index = open >= 0 ? open : (fees?.length ?? 0) - 1;
  const fee = fees?.[index];
  if (!fee) return null;
  const isPaid = fee.status === 'approved';
  return {
    index,
    schedule: formatDate(fee.date),
    amount: fee.amount ?? 0,
    status: isPaid ? words.paid : words.unpaid,
    isPaid,
  };
};
