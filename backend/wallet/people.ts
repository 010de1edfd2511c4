// Who has a wallet. The wallet partner has checked its customers' identity, and tells their names.
import { Banks, VietQRStatus } from 'vietnam-qr-pay';
import { defineState, type Store } from '../frame/store.ts';
import { findCustomer } from '../identity/accounts.ts';
import { isAccountNumber } from '../profile/bankAccounts.ts';
import { refuseWallet } from './answers.ts';

interface OwnBank {
  bankCode: string;
  accountNumber: string;
}

const walletState = defineState('wallet.people', () => ({
  banks: new Map<string, OwnBank[]>(),
  /** Phone numbers without a wallet. */
  unknown: new Set<string>(),
}));

const FAMILIES = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Vũ', 'Đỗ', 'Bùi'];
const GIVEN = ['Thu Trang', 'Quang Minh', 'Ngọc Anh', 'Hoàng Long', 'Thanh Hà', 'Đức Thịnh', 'Mai Phương'];

export const hasWallet = (store: Store, phone: string) => !walletState(store).unknown.has(phone);

export const forgetWallet = (store: Store, phone: string) => void walletState(store).unknown.add(phone);

export const nameOf = (store: Store, phone: string) => {
  const known = findCustomer(store, phone)?.kyc?.full_name;
  const number = Number(phone);
  return known || `${FAMILIES[number % 7]} ${GIVEN[Math.floor(number / 7) % 7]}`;
};

/** Who the wallet's customer is beside the app, where letters and transfers stand. */
export const personOf = (store: Store, phone: string) => findCustomer(store, phone)?.id ?? phone;

const logoOf = (origin: string, shortName: string) =>
  `${origin}/static/mavelo-apps-v2/bank/${encodeURIComponent(shortName)}.png`;

/** The banks to which the wallet pays. */
export const payeeBanks = (origin: string) =>
  Banks.filter(({ vietQRStatus }) => vietQRStatus === VietQRStatus.TRANSFER_SUPPORTED).map(
    ({ shortName, name }) => ({ bankCode: shortName, bankName: name, bankUrl: logoOf(origin, shortName) }),
  );

export const ownBanks = (store: Store, phone: string) => walletState(store).banks.get(phone) ?? [];

export const shownBanks = (store: Store, phone: string, origin: string) =>
  ownBanks(store, phone).map((bank) => ({ ...bank, bankUrl: logoOf(origin, bank.bankCode) }));

/** The account as it would be kept; refuses one to which the wallet can't pay. */
export const checkBank = (store: Store, phone: string, body: Record<string, unknown>): OwnBank => {
  const { bankCode, accountNumber } = body;
  if (typeof accountNumber !== 'string' || !payeeBanks('').some((bank) => bank.bankCode === bankCode))
    return refuseWallet('validation_error');
  const account = {
    bankCode: String(bankCode),
    accountNumber: accountNumber.replace(/\s/g, '').toUpperCase(),
  };
  if (ownBanks(store, phone).some((own) => own.accountNumber === account.accountNumber))
    refuseWallet('bank_account_exists');
  return isAccountNumber(account.accountNumber) ? account : refuseWallet('invalid_bank_account');
};

export const keepBank = (store: Store, phone: string, bank: OwnBank) =>
  void walletState(store).banks.set(phone, [...ownBanks(store, phone), bank]);
