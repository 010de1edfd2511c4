// The broker's identity check: whoever comes by phone number and code shows the card and the face to the camera.
import type { Customer } from '../../frame/customer.ts';
import { html } from '../../frame/html.ts';
import { randomToken } from '../../frame/secrets.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { findCustomer } from '../../identity/accounts.ts';
import { cardOf } from '../../kyc/card.ts';
import { isOwner, openEyes } from '../../kyc/eyes.ts';
import { readSide } from '../../kyc/reader.ts';
import { checkOf } from '../../kyc/records.ts';
import { drawCodeForm, type Text } from '../partner-pages/page.ts';
import { objectTo } from '../partner-pages/problems.ts';
import { applicationOf } from '../trading/brokerApplications.ts';
import { checkBrokerCode, CODE_LENGTH, sendBrokerCodeOnce, spendBrokerCode } from '../trading/brokerCodes.ts';
import { accountOf } from '../trading/records.ts';
import { endCheck, letterBox, PREFIX } from './opening.ts';
import type { Page } from './pages.ts';

const LIFE = 15 * 60_000;

interface CheckVisit {
  customerId: string;
  endsAt: number;
  isProven?: boolean;
  /** Where the check has led. */
  end?: string;
}

const visitsOf = defineState('broker-account.visits', () => new Map<string, CheckVisit>());

const findVisit = (store: Store, token: string) => {
  const visit = visitsOf(store).get(token);
  const isOpen = visit && visit.endsAt > store.clock.now() && applicationOf(store, { id: visit.customerId });
  return isOpen ? visit : undefined;
};

/** The first page only asks who comes. */
export const start: Page = {
  title: ['Mở tài khoản tại ACBS', 'Open an account at ACBS'],
  draw: ({ say, form }) => html`
    <p>
      ${say([
        'Bạn cần căn cước và camera của điện thoại. Việc xác minh mất khoảng hai phút.',
        'You need your identity card and the phone’s camera. It takes about two minutes.',
      ])}
    </p>
    <form method="post">
      <label>
        ${say(['Số điện thoại đã đăng ký tại Mavelo', 'The phone number that Mavelo knows'])}
        <input name="phone" inputmode="tel" autocomplete="tel" value="${form.get('phone')}" required />
      </label>
      <button>${say(['Nhận mã xác thực', 'Send me a code'])}</button>
    </form>
  `,
  act: ({ store, form }) => {
    const customer = findCustomer(store, form.get('phone'));
    const isWaiting =
      customer && applicationOf(store, customer) && !accountOf(store, customer, 'broker') && customer.phone;
    if (!isWaiting) return objectTo('no_application');
    sendBrokerCodeOnce(store, customer);
    const visits = visitsOf(store);
    const now = store.clock.now();
    for (const [token, { endsAt }] of visits) if (endsAt <= now) visits.delete(token);
    const token = randomToken();
    visits.set(token, { customerId: customer.id, endsAt: now + LIFE });
    return `check/${token}`;
  },
};

/**
 * What the pictures show: the owner of a card, which is no other than Mavelo has seen. Whoever is new there has shown none.
 */
const judge = async (store: Store, customer: Customer, form: URLSearchParams) => {
  const { isAlike } = checkOf(store, customer.id);
  const picture = form.get('card') ?? '';
  const card = isAlike === undefined ? await readSide(picture, 'front') : cardOf(store, customer);
  if (!card?.soCmt) return objectTo('card_not_read');
  const { kyc } = customer;
  const isAnother = kyc?.status === 'approved' && kyc.document_number !== card.soCmt;
  const recognised = isAnother ? 'MANUAL' : 'APPROVED';
  const isTheirs = isAlike ?? (await isOwner(picture, form.get('face') ?? ''));
  return { holder: card.hoVaTen, status: isTheirs ? recognised : 'REJECTED' } as const;
};

const PATHS = { APPROVED: 'approved', MANUAL: 'manual', REJECTED: 'reject' };

const SHOTS: { name: string; subject: string; facing: string; text: Text }[] = [
  {
    name: 'card',
    subject: 'card-front',
    facing: 'environment',
    text: ['Mặt trước căn cước', 'Front of card'],
  },
  { name: 'face', subject: 'face', facing: 'user', text: ['Khuôn mặt của bạn', 'Your face'] },
];

export const check: Page = {
  title: ['Xác minh danh tính', 'Verify your identity'],
  customerOf: ({ store, secret }) => findVisit(store, secret)?.customerId,
  isOver: ({ store, secret }) => findVisit(store, secret)?.end,
  draw: ({ store, customer, secret, say }) => {
    if (!findVisit(store, secret)?.isProven)
      return drawCodeForm({ say, customer: customer! }, ['Tiếp tục', 'Continue'], CODE_LENGTH);
    return html`
      <form method="post" id="check" data-customer="${customer!.id}">
        ${SHOTS.map(
          ({ name, subject, facing, text }) =>
            html`<fieldset data-subject="${subject}" data-facing="${facing}">
              <legend>${say(text)}</legend>
              <div class="picture"><video muted playsinline autoplay></video><img alt="" hidden /></div>
              <button type="button" data-again="${say(['Chụp lại', 'Take it again'])}">
                ${say(['Chụp', 'Take the picture'])}
              </button>
              <input type="hidden" name="${name}" />
            </fieldset>`,
        )}
        <p class="problem" id="no-camera" hidden>
          ${say([
            'Trang này cần camera. Hãy cho phép dùng camera rồi tải lại trang.',
            'This page needs the camera. Please allow it, and open the page again.',
          ])}
        </p>
        <p>${say(['ACBS gửi hợp đồng đến', 'ACBS sends the contract to'])} ${letterBox(customer!)}.</p>
        <button disabled id="send" data-busy="${say(['Đang xác minh…', 'One moment…'])}">
          ${say(['Gửi', 'Send'])}
        </button>
      </form>
      <script type="module" src="${PREFIX}/files/check.js"></script>
    `;
  },
  act: async ({ store, customer, secret, form, caller }) => {
    const visit = findVisit(store, secret)!;
    if (form.get('step') === 'send') return void sendBrokerCodeOnce(store, customer!);
    if (!visit.isProven) {
      checkBrokerCode(store, customer!, form.get('otp') ?? '', caller);
      spendBrokerCode(store, customer!);
      visit.isProven = true;
      if (checkOf(store, customer!.id).isAlike === undefined) openEyes();
      return undefined;
    }
    // The code's form comes again when its answer was lost.
    if (form.get('step') === 'confirm') return undefined;
    const { holder, status } = await judge(store, customer!, form);
    const application = applicationOf(store, customer!)!;
    Object.assign(application, { holder });
    endCheck(store, application, status);
    visit.end = `completed/${PATHS[status]}`;
    return visit.end;
  },
};
