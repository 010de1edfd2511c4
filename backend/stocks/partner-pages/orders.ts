// Orders at the firm: each has a price of its own and stands for a trading day.
import type { Customer } from '../../frame/customer.ts';
import { inDong } from '../../frame/dong.ts';
import { html } from '../../frame/html.ts';
import type { Store } from '../../frame/store.ts';
import { changeOf } from '../market/prices.ts';
import { findStock } from '../market/stocks.ts';
import { findSubAccount } from '../partner-money/subAccounts.ts';
import { cancelOrder, ownOrder, sellableOf } from '../trading/book.ts';
import { feeOf, taxOf } from '../trading/costs.ts';
import { buyingPowerOf, LOAN_RATE } from '../trading/loans.ts';
import { checkLimitOrder, limitsOf, placeLimitOrder } from '../trading/placing.ts';
import { cashIn, openOrdersOf, type Order, type StockAccount } from '../trading/records.ts';
import { drawFacts, numberIn, type Page, type Text, type Visit } from './page.ts';
import { objectTo } from './problems.ts';
import type { Ticket } from './tickets.ts';

const accountFor = (store: Store, customer: Customer, { subAccount = '' }: Ticket) =>
  findSubAccount(store, customer, subAccount) ?? objectTo('account_not_found');

/** Customers know their sub-accounts by what these trade with. */
const nameOf = ({ kind, number }: StockAccount, { say }: Visit) =>
  `${say(kind === 'margin' ? ['Ký quỹ', 'Margin'] : ['Thường', 'Standard'])} ${number}`;

const sharesIn = (quantity: number, { say }: Visit) =>
  `${quantity.toLocaleString('en-US')} ${say(['cp', quantity === 1 ? 'share' : 'shares'])}`;

const SIDES = { BUY: ['Mua', 'Buy'], SELL: ['Bán', 'Sell'] } as const satisfies Record<string, Text>;

const wishOf = ({ ticket: { code = '', side = 'BUY' }, form }: Visit) => ({
  code,
  side,
  quantity: numberIn(form, 'quantity'),
  price: numberIn(form, 'price'),
});

/** What the form is filled with: what was typed, or what the app has asked for. */
const drawForm = (visit: Visit) => {
  const { store, customer, ticket, say, form, query } = visit;
  const { code = '', side = 'BUY' } = ticket;
  const account = accountFor(store, customer, ticket);
  const { floor, ceiling, step } = limitsOf(store, code);
  const { price, percentage } = changeOf(store, code);
  const name = findStock(code)?.name;
  const wanted = Number(query.get('orderPrice')) || price;
  const filled = {
    quantity: form.get('quantity') ?? query.get('orderQuantity'),
    price: form.get('price') ?? Math.min(ceiling, Math.max(floor, Math.round(wanted / step) * step)),
  };
  return html`
    <p><b>${code}</b> · ${name && say([name.vi, name.en])}</p>
    ${drawFacts([
      [say(['Tiểu khoản', 'Account']), nameOf(account, visit)],
      [
        say(['Giá hiện tại', 'Price now']),
        `${inDong(price)} (${percentage < 0 ? '' : '+'}${percentage.toFixed(2)}%)`,
      ],
      [say(['Sàn – Trần', 'Floor – ceiling']), `${inDong(floor)} – ${inDong(ceiling)}`],
      side === 'BUY'
        ? [say(['Sức mua', 'Buying power']), inDong(buyingPowerOf(store, account))]
        : [say(['Có thể bán', 'You can sell']), sharesIn(sellableOf(store, account, code), visit)],
    ])}
    <form method="post">
      <label>
        ${say(['Số lượng cổ phiếu', 'Shares'])}
        <input name="quantity" inputmode="numeric" value="${filled.quantity}" required />
      </label>
      <label>
        ${say(['Giá mỗi cổ phiếu (đ)', 'Price of a share (đ)'])}
        <input name="price" inputmode="numeric" value="${filled.price}" required />
      </label>
      <button name="step" value="review">${say(['Tiếp tục', 'Continue'])}</button>
    </form>
  `;
};

const writtenTime = (time: number) =>
  new Date(time).toLocaleString('en-GB', {
    timeZone: 'Asia/Ho_Chi_Minh',
    dateStyle: 'short',
    timeStyle: 'short',
  });

type Wish = ReturnType<typeof wishOf>;

/** What the firm would lend for a buy. */
const loanFor = (store: Store, account: StockAccount, { side, quantity, price }: Wish) => {
  const value = quantity * price;
  return side === 'BUY' ? Math.max(0, value + feeOf(account.kind, value) - cashIn(store, account)) : 0;
};

const drawReview = (visit: Visit) => {
  const { store, customer, ticket, say } = visit;
  const account = accountFor(store, customer, ticket);
  const { code, side, quantity, price } = wishOf(visit);
  const value = quantity * price;
  const fee = feeOf(account.kind, value);
  const loan = loanFor(store, account, wishOf(visit));
  return html`
    ${drawFacts([
      [say(['Tiểu khoản', 'Account']), nameOf(account, visit)],
      [say(['Lệnh', 'Order']), `${say(SIDES[side])} ${code}`],
      [say(['Số lượng', 'Shares']), quantity.toLocaleString('en-US')],
      [say(['Giá', 'Price']), inDong(price)],
      [say(['Giá trị', 'Value']), inDong(value)],
      [say(['Phí giao dịch', 'Trading fee']), inDong(fee)],
      ...(side === 'SELL' ? [[say(['Thuế bán', 'Tax on the sale']), inDong(taxOf(value))] as const] : []),
      ...(loan
        ? [[say([`Vay Rodizo, ${LOAN_RATE}%/năm`, `Loan, ${LOAN_RATE}% a year`]), inDong(loan)] as const]
        : []),
      [say(['Hiệu lực đến', 'Valid until']), writtenTime(limitsOf(store, code).endsAt)],
    ])}
    <p>
      ${say([
        'Lệnh được khớp khi thị trường có giá này.',
        'Your order is filled once the market has this price.',
      ])}
    </p>
    <form method="post">
      <input type="hidden" name="quantity" value="${quantity}" />
      <input type="hidden" name="price" value="${price}" />
      <input type="hidden" name="loan" value="${loan}" />
      <button name="step" value="place">${say(['Xác nhận đặt lệnh', 'Place the order'])}</button>
      <button class="quiet" name="step" value="change">${say(['Sửa lệnh', 'Change it'])}</button>
    </form>
  `;
};

export const order: Page = {
  title: ['Đặt lệnh', 'Place an order'],
  draw: (visit) => (visit.form.get('step') === 'review' ? drawReview(visit) : drawForm(visit)),
  act: (visit) => {
    const { store, customer, ticket, form } = visit;
    const step = form.get('step');
    if (step === 'change') return undefined;
    const account = accountFor(store, customer, ticket);
    checkLimitOrder(store, account, wishOf(visit));
    if (step !== 'place') return undefined;
    // The cash may have gone elsewhere since: nobody borrows more than the review has named.
    if (loanFor(store, account, wishOf(visit)) > (numberIn(form, 'loan') || 0)) objectTo('loan_has_changed');
    placeLimitOrder(store, account, wishOf(visit));
    return 'success';
  },
};

const drawOrder = ({ id, code, side, quantity, price }: Order, visit: Visit) =>
  html`<li>
    <div>
      <b>${visit.say(SIDES[side])} ${code}</b>
      <p>${sharesIn(quantity ?? 0, visit)} · ${inDong(price ?? 0)}</p>
    </div>
    <form method="post">
      <button class="quiet" name="cancel" value="${id}">${visit.say(['Huỷ lệnh', 'Cancel'])}</button>
    </form>
  </li>`;

export const openOrders: Page = {
  title: ['Lệnh chờ khớp', 'Open orders'],
  draw: (visit) => {
    const { store, customer, ticket, say } = visit;
    const open = openOrdersOf(store, accountFor(store, customer, ticket).id).toReversed();
    return html`
      ${
        open.length
          ? html`<ul>
              ${open.map((one) => drawOrder(one, visit))}
            </ul>`
          : html`<p>${say(['Không còn lệnh nào đang chờ.', 'No order is waiting.'])}</p>`
      }
      <form method="post"><button name="done" value="yes">${say(['Hoàn tất', 'Done'])}</button></form>
    `;
  },
  act: ({ store, customer, ticket, form }) => {
    if (form.has('done')) return 'success';
    cancelOrder(store, ownOrder(store, accountFor(store, customer, ticket), form.get('cancel') ?? ''));
    return undefined;
  },
};
