import { QRPay } from 'vietnam-qr-pay';
import { createBackend } from '../../../../../backend/index';
import { DefaultPaymentBankInfoConfig, type PaymentBankInfo } from '../../constants/receivingAccounts';
import {
  accountsFor,
  fromVirtualAccount,
  qrTransferContent,
  spareAccountsFor,
  transferCode,
} from './receivingAccounts';

const account = (accountNumber: string, status = 'active'): PaymentBankInfo => ({
  bankName: 'BIDV',
  accountNumber,
  accountName: 'TAMBERLOW',
  status,
});
const closed = account('closed', 'inactive');
const collection = [closed, account('shared')];
const sources = { own: [], collection, insurance: [closed, account('insurance')] };

test.each([
  ['fs', { ...sources, own: [account('own'), account('own-2')] }, ['own', 'own-2']],
  ['ts', sources, ['shared']],
  ['ts', { ...sources, own: [account('')] }, ['shared']],
  ['mf', sources, ['shared']],
  ['mf', { ...sources, usingBanks: [closed, account('partner')] }, ['partner']],
  ['kafi_wealth', { ...sources, usingBanks: [] }, []],
  ['is', sources, ['insurance']],
  ['zlp', { ...sources, usingBanks: [account('wallet', undefined)] }, ['wallet']],
  ['zlp', sources, []],
])('"%s" is paid to the accounts that count for it', (productType, given, numbers) => {
  expect(accountsFor(productType, given).map(({ accountNumber }) => accountNumber)).toEqual(numbers);
});

test('the QR code says account, bank, amount and content, with a right checksum', () => {
  const own = fromVirtualAccount({
    bank_code: 'BIDV',
    bank_id_no: '970418',
    account_number: '963901234504',
    account_name: 'TAMBERLOW',
    bank_branch: null,
    bank_url: null,
  });
  const content = qrTransferContent('MVLFS260001');
  const read = new QRPay(transferCode({ account: own, amount: 1_950_000, content }));
  expect(read).toMatchObject({
    isValid: true,
    amount: '1950000',
    consumer: { bankBin: '970418', bankNumber: '963901234504' },
    additionalData: { purpose: 'QRMVLFS260001' },
  });
  expect(qrTransferContent('MVLFS260001', true)).toBe('MVLFS260001');
});

test.each([
  ['no account', { account: undefined }],
  ['an account without a number', { account: account('') }],
  ['a bank that nobody knows', { account: { ...account('1'), bankName: 'Piggy bank' } }],
  ['nothing to say', { content: '' }],
])('without a QR code: %s', (_, missing) => {
  expect(transferCode({ account: account('1'), amount: 1, content: 'QR1', ...missing })).toBe('');
});

test('the build and the configuration name the same accounts', () => {
  const { control } = createBackend();
  const configured = control.documents.read({ path: 'collections/payment-bank-info-production' });
  expect(DefaultPaymentBankInfoConfig).toEqual(configured);
  expect(spareAccountsFor('fs')).toEqual(configured);
  expect(spareAccountsFor('kafi_wealth', [])).toEqual([]);
});
