import type { Translated } from '@/core/texts';
import { zlp_app, zalo_pay_login, zlp_withdrawal_otp } from './en/account';
import { money } from './en/money';
import { overview } from './en/overview';
import type vi from './vi';

export default { zlp_app, zalo_pay_login, zlp_withdrawal_otp, ...money, ...overview } satisfies Translated<
  typeof vi
>;
