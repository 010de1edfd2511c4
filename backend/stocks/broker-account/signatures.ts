// The two signatures that an account needs: under the contract, which comes by e-mail, and under the permission for the
// app to trade.
import { html } from '../../frame/html.ts';
import { drawBankFields, readBankFields } from '../partner-pages/bankAccounts.ts';
import { drawAgreement, drawCodeForm, drawFacts, type Text } from '../partner-pages/page.ts';
import { objectTo } from '../partner-pages/problems.ts';
import { applicationOf } from '../trading/brokerApplications.ts';
import { checkBrokerCode, CODE_LENGTH, sendBrokerCodeOnce, spendBrokerCode } from '../trading/brokerCodes.ts';
import { findApplication, signAuthorisation, signContract } from './opening.ts';
import type { Page, Visit } from './pages.ts';

const NAME: Text = ['Họ và tên', 'Name'];

/**
 * Opened with the secret from the letter that endCheck writes. It has no isOver, so a customer who
 * comes back after signing isn't led elsewhere: draw sees the refId and says that the contract is
 * signed.
 */
export const contract: Page = {
  title: ['Hợp đồng mở tài khoản', 'Contract for your account'],
  // An address without a secret, or with one that no application has, finds nobody, and servePages
  // answers 404. That is why draw and act can count on a customer.
  customerOf: ({ store, secret }) => findApplication(store, 'contract', secret)?.customerId,
  draw: ({ store, customer, say, form }) => {
    const { holder, refId } = applicationOf(store, customer!)!;
    if (refId)
      return html`<p>
        ${say([
          'Bạn đã ký hợp đồng. Hãy quay lại ứng dụng Mavelo để hoàn tất bước cuối cùng.',
          'The contract is signed. Please go back to the Mavelo app for the last step.',
        ])}
      </p>`;
    return html`
      ${drawFacts([
        [say(NAME), holder ?? customer!.kyc?.full_name ?? '--'],
        [say(['Số điện thoại', 'Phone']), customer!.phone ?? '--'],
        ['Email', customer!.email ?? '--'],
      ])}
      <form method="post">
        <h2>${say(['Tài khoản nhận tiền rút', 'Where ACBS pays what you withdraw'])}</h2>
        <p>${say(['Chủ tài khoản phải là bạn.', 'The account has to be in your own name.'])}</p>
        ${drawBankFields({ say, form })}
        ${drawAgreement(
          say([
            'Tôi đồng ý với hợp đồng mở tài khoản giao dịch chứng khoán tại ACBS.',
            'I agree to the contract for a securities account at ACBS.',
          ]),
        )}
        <button>${say(['Ký hợp đồng', 'Sign the contract'])}</button>
      </form>
    `;
  },
  act: ({ store, customer, form }) => {
    // A GraphQLError from here or from the bank fields becomes the problem shown with the redrawn
    // form, and nothing is signed.
    if (form.get('agreed') !== 'yes') objectTo('terms_not_accepted');
    const application = applicationOf(store, customer!)!;
    const { bank, number } = readBankFields({ store, customer: customer!, form }, application.holder);
    // Sending the form a second time changes nothing. Without this check signContract would keep
    // the refId but replace the bank account.
    if (!application.refId) signContract(application, { name: bank.shortName, number });
    // Leads nowhere: the same page is drawn again in this request, now with a refId.
    return undefined;
  },
};

/** Tells the app by its address that the customer has signed. */
const resultOf = ({ store, customer }: Visit) => {
  // Undefined until there is a signature, so it serves both as isOver and as the answer of act.
  // The address leads back into servePages, which looks at the path alone, finds "ket-qua" and
  // shows the closing page.
  const { refId, signature } = applicationOf(store, customer!)!;
  return signature && `ket-qua?ref_id=${refId}&ekyc_id=${signature.ekycId}`;
};

/**
 * Two posts to one page: the first sends a code, the second brings it back. Once signed, isOver
 * redirects before act is reached, so a repeated post neither sends nor spends a code.
 */
export const authorisation: Page = {
  title: ['Uỷ quyền giao dịch', 'Let Mavelo trade'],
  customerOf: ({ store, query }) => findApplication(store, 'refId', query.get('ref_id'))?.customerId,
  isOver: resultOf,
  draw: ({ store, customer, say, form }) => {
    // Any post with a step gets the code form, also after a wrong code; a fresh visit has an empty
    // form and starts with the facts.
    if (form.has('step'))
      return drawCodeForm({ say, customer: customer! }, ['Ký uỷ quyền', 'Sign'], CODE_LENGTH);
    return html`
      <p>
        ${say([
          'ACBS cần chữ ký của bạn để nhận lệnh mua bán mà bạn đặt trong Mavelo.',
          'ACBS needs your signature to take the orders that you place in Mavelo.',
        ])}
      </p>
      ${drawFacts([
        [say(NAME), applicationOf(store, customer!)?.holder ?? '--'],
        [say(['Bên được uỷ quyền', 'Who may send your orders']), 'Mavelo'],
        [
          say(['Hiệu lực', 'Until']),
          say(['Đến khi bạn xoá tài khoản Mavelo', 'You delete your Mavelo account']),
        ],
      ])}
      <form method="post">
        <button name="step" value="send">${say(['Nhận mã để ký', 'Send me a code to sign'])}</button>
      </form>
    `;
  },
  act: (visit) => {
    const { store, customer, form, caller } = visit;
    // The void matters: whatever the call returns would otherwise be taken for the address to go
    // to.
    if (form.get('step') !== 'confirm') return void sendBrokerCodeOnce(store, customer!);
    checkBrokerCode(store, customer!, form.get('otp') ?? '', caller);
    spendBrokerCode(store, customer!);
    // Signing comes last, so an error while the code is checked or spent leaves the application
    // unsigned.
    signAuthorisation(store, applicationOf(store, customer!)!);
    return resultOf(visit);
  },
};
