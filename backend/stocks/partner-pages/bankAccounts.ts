/*
 * Draws and handles the page on which a customer names the bank accounts for withdrawals. The
 * fields and their reading are exported apart from the page, and the reading lets an account
 * through only if it is confirmed as the holder's. The page's three kinds of form all arrive at
 * act, which tells them apart by the button that was pressed. Changes go to the list kept for the
 * partner, not to the account confirmed in the app.
 */
import { Banks } from 'vietnam-qr-pay';
import { html } from '../../frame/html.ts';
import { bankWith, isConfirmedAccount, provenName } from '../../profile/bankAccounts.ts';
import { namePayeeAccount, payeeAccountsOf, removePayeeAccount } from '../partner-money/bankAccounts.ts';
import type { Page, Visit } from './page.ts';
import { objectTo } from './problems.ts';

/**
 * Digits only, from 6 to 19 of them; spaces are taken out before the test.
 */
const ACCOUNT_NUMBER = /^\d{6,19}$/;

/** The fields that name a bank account. */
export const drawBankFields = ({ say, form }: Pick<Visit, 'say' | 'form'>) => html`
  <label>
    ${say(['Ngân hàng', 'Bank'])}
    <select name="bank" required>
      <option value="">${say(['Chọn ngân hàng', 'Choose a bank'])}</option>
      ${Banks.map(
        ({ bin, shortName }) =>
          html`<option value="${bin}" ${form.get('bank') === bin && html`selected`}>${shortName}</option>`,
      )}
    </select>
  </label>
  <label>
    ${say(['Số tài khoản', 'Account number'])}
    <input name="number" inputmode="numeric" value="${form.get('number')}" required />
  </label>
`;

/** The bank account that a form names, once the bank has confirmed that it is the holder's. */
export const readBankFields = (
  { store, customer, form }: Pick<Visit, 'store' | 'customer' | 'form'>,
  holder = provenName(customer) ?? '',
) => {
  const number = (form.get('number') ?? '').replace(/\s/g, '');
  // What follows relies on objectTo not returning: without a bank there would be no name or number
  // to check.
  const bank = bankWith(form.get('bank')) ?? objectTo('bank_not_found');
  if (!ACCOUNT_NUMBER.test(number)) objectTo('invalid_account_number');
  const named = { account_number: number, account_owner: holder, bank_name: bank.shortName };
  // The check gets the bank's short name and its number together with the holder, who by default
  // is the customer under the proven name.
  if (!isConfirmedAccount(store, customer, { ...named, bank_transfer_code: bank.bin }, holder))
    objectTo('not_your_account');
  return { bank, number, holder };
};

/** Names the bank accounts to which the firm pays. They have to be in the customer's own name. */
export const bankAccounts: Page = {
  title: ['Tài khoản nhận tiền', 'Your bank accounts'],
  draw: ({ store, customer, say, form }) => {
    const known = payeeAccountsOf(store, customer);
    // The account from the app gets no button to remove it: it comes from the customer's own
    // record, so removing it from the partner's list would not make it go away.
    const inApp = customer.bank_info?.account_number;
    return html`
      <p>
        ${say([
          'Tiền rút từ Rodizo được chuyển đến các tài khoản này. Chủ tài khoản phải là bạn.',
          'Rodizo pays what you withdraw to these accounts. They have to be in your own name.',
        ])}
      </p>
      <ul>
        ${known.map(
          ({ bankId, number, holder }) =>
            html`<li>
              <div>
                <b>${Banks.find(({ bin }) => bin === bankId)?.shortName}</b>
                <p>${number} · ${holder}</p>
              </div>
              ${
                number !== inApp &&
                html`<form method="post">
                  <button class="quiet" name="remove" value="${bankId}">${say(['Xoá', 'Remove'])}</button>
                </form>`
              }
            </li>`,
        )}
      </ul>
      <h2>${say(['Thêm tài khoản', 'Add an account'])}</h2>
      <form method="post">
        ${drawBankFields({ say, form })}
        <button>${say(['Thêm', 'Add'])}</button>
      </form>
      <form method="post">
        <button class="quiet" name="done" value="yes">${say(['Hoàn tất', 'Done'])}</button>
      </form>
    `;
  },
  act: ({ store, customer, form }) => {
    // Done and remove have to be handled first. Their forms have no bank fields, so reading those
    // would end in an objection.
    if (form.has('done')) return 'success';
    const removed = form.get('remove');
    // The button carries the bank's number, which is enough because there is one account at each
    // bank.
    if (removed) return removePayeeAccount(store, customer, removed) as undefined;
    const { bank, number, holder } = readBankFields({ store, customer, form });
    // Replaces an account named earlier at the same bank. It also goes before the one confirmed in
    // the app, as named accounts are listed first and the first at a bank counts.
    namePayeeAccount(store, customer, { bankId: bank.bin, number, holder });
    return 'success';
  },
};
