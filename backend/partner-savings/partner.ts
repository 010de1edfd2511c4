// The partner itself: its hours, and its contract with the customers.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { DAY, midnight } from '../frame/workingDays.ts';
import { stateOf } from './records.ts';

const MINUTE = 60_000;

/** The partner closes its books at midnight; for half an hour before and after it handles no withdrawals. */
const OPENS = 30 * MINUTE;
const CLOSES = DAY - 30 * MINUTE;

export const workingTime = (now: number) => {
  const today = midnight(now);
  const at = (time: number) => new Date(today + time).toISOString();
  return { from: at(OPENS), to: at(CLOSES) };
};

const isBetween = ({ from, to }: { from: string; to: string }, now: number) =>
  Date.parse(from) < now && now < Date.parse(to);

export const isWithinWorkingTime = (store: Store, at = store.clock.now()) => isBetween(workingTime(at), at);

/** Refuses what the partner has put on hold for now. */
export const checkMaintenance = (
  store: Store,
  held: 'ACCOUNT_OPENING_MAINTENANCE' | 'CONTRACT_MAINTENANCE',
) => {
  const now = store.clock.now();
  if (stateOf(store).maintenance.some((window) => window.code === held && isBetween(window, now)))
    refuse('partner_in_maintenance');
};

const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.codePointAt(0)};`);

/** The account contract, as a page. */
export const contractPage = (customer: Customer) => {
  const { kyc, phone, email } = customer;
  const facts = [
    ['Khách hàng', kyc?.full_name],
    ['Số giấy tờ', kyc?.document_number],
    ['Địa chỉ', kyc?.address],
    ['Điện thoại', phone],
    ['Email', email],
  ].map(([name, value]) => `<tr><th>${name}</th><td>${escape(value ?? '')}</td></tr>`);
  const articles = [
    'Kafi mở cho khách hàng một tài khoản tích luỹ đứng tên khách hàng.',
    'Khách hàng nạp tiền bằng chuyển khoản đến số tài khoản riêng, và chọn sản phẩm cho mỗi khoản tích luỹ.',
    'Lãi suất của mỗi hợp đồng được xác định khi mở hợp đồng và hiển thị trong ứng dụng.',
    'Khách hàng có thể rút một phần hoặc toàn bộ trước hạn theo lãi suất rút trước hạn của sản phẩm.',
    'Tiền rút chỉ được chuyển đến tài khoản ngân hàng đứng tên khách hàng.',
    'Thuế thu nhập cá nhân 5% trên lợi nhuận được khấu trừ khi chi trả.',
  ].map((text, index) => `<h2>Điều ${index + 1}</h2><p>${text}</p>`);
  return `<!doctype html><html lang="vi"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Hợp đồng mở tài khoản tích luỹ</title>
<style>
body { font: 15px/1.6 system-ui, sans-serif; color: #1d2a26; margin: 20px; overflow-wrap: anywhere }
h1 { font-size: 19px; line-height: 1.4; text-align: center; margin: 0 0 20px }
h2 { font-size: 15px; margin: 20px 0 4px }
p { margin: 0 }
table { border-collapse: collapse; width: 100% }
th, td { text-align: left; vertical-align: top; padding: 8px 0; border-bottom: 1px solid #e3e9e6 }
th { font-weight: 400; color: #5d6b66; width: 32%; padding-right: 12px }
</style></head><body>
<h1>HỢP ĐỒNG MỞ TÀI KHOẢN TÍCH LUỸ</h1>
<table>${facts.join('')}</table>
${articles.join('\n')}
</body></html>`;
};
