// Where customers send money for their accounts at the broker.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Banks } from 'vietnam-qr-pay';
import type { AwaitedTransfer } from '../../bank/transfers.ts';
import type { Store } from '../../frame/store.ts';
import { notify } from '../../notifications/notify.ts';
import { moveCash } from '../trading/accounts.ts';
import { stateOf } from '../trading/records.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

/** Province, branch, and the broker's account there, by the bank's code. */
const BRANCHES: Record<string, [province: string, branch: string, account: string][]> = {
  ACB: [
    ['TP. Hồ Chí Minh', 'Sở giao dịch TP. Hồ Chí Minh', '8600120079'],
    ['Hà Nội', 'Chi nhánh Hà Nội', '8600120158'],
    ['Đà Nẵng', 'Chi nhánh Đà Nẵng', '8600120231'],
  ],
  VCB: [
    ['TP. Hồ Chí Minh', 'Chi nhánh TP. Hồ Chí Minh', '0071004417702'],
    ['Hà Nội', 'Sở giao dịch Hà Nội', '0011004417745'],
  ],
  BID: [
    ['TP. Hồ Chí Minh', 'Chi nhánh Nam Kỳ Khởi Nghĩa', '11910000245530'],
    ['Hà Nội', 'Chi nhánh Hà Thành', '12210000245561'],
  ],
  CTG: [['TP. Hồ Chí Minh', 'Chi nhánh 1 TP. Hồ Chí Minh', '118600245518']],
};

export const receivingBanks = () =>
  Object.entries(BRANCHES).map(([code, branches]) => {
    const bank = Banks.find((one) => one.code === code)!;
    const logo = join(here, '../../static/mavelo-apps-v2/bank', `${bank.shortName}.png`);
    return {
      code,
      name: bank.shortName,
      bank_name: bank.name,
      base64Logo: readFileSync(logo).toString('base64'),
      branch: branches.map(([province, branchName, bankAccount]) => ({
        province,
        branchName,
        bankAccount,
      })),
    };
  });

const accountNumbers = Object.values(BRANCHES).flatMap((branches) =>
  branches.map(([, , account]) => account),
);

/** The account's number in the content says whose money it is. */
export const awaitedDeposits = (store: Store): AwaitedTransfer[] =>
  [...stateOf(store).accounts.values()]
    .filter(({ kind }) => kind === 'broker')
    .map((account) => ({
      id: account.id,
      customerId: account.customerId,
      accountNumbers,
      amount: null,
      content: account.number,
      receive: ({ amount, content }) => {
        moveCash(store, account, { type: 'DEPOSIT', amount, message: content });
        notify(store, account.customerId, 'stock_deposit', { amount, link: 'stock-portfolio/WS' });
      },
    }));
