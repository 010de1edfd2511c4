import { QRPay } from 'vietnam-qr-pay';
import { formatDate, inVietnam, normalizeDate } from './dates';
import { capitalizeFirstLetter } from './text';

interface BankTransfer {
  bankAccountNumber: string;
  /** The bank's number in the payment network; "0" when it is not known. */
  bankCode: string;
  /** 0 leaves it to the customer, who types it in the bank's app. */
  amount: number;
  description: string;
}

/** The VietQR code that fills in a transfer in any bank's app; "" when the account can't be named. */
export const generateQRCodeContent = (transfer: BankTransfer): string => {
  const { bankAccountNumber, bankCode, amount, description } = transfer;
  if (!bankAccountNumber || !Number(bankCode)) return '';
  return QRPay.initVietQR({
    bankBin: bankCode,
    bankNumber: bankAccountNumber,
    amount: amount ? String(amount) : undefined,
    purpose: description,
  }).build();
};

/** The partner through which an order came. */
export const getPartnerName = (partnerSource?: string | null): string =>
  capitalizeFirstLetter(partnerSource ?? '');

const SATURDAY = 6;

/** The date by which a partner's order is reconciled: the next working day. */
export const getTimeReconciliation = (
  _partnerSource: string | null | undefined,
  createdAt: string,
): string => {
  let day = inVietnam(normalizeDate(createdAt)).add(1, 'day');
  while (day.day() === 0 || day.day() === SATURDAY) day = day.add(1, 'day');
  return formatDate(day);
};
