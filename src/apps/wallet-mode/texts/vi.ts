import { zlp_app, zalo_pay_login, zlp_withdrawal_otp } from './vi/account';
import { money } from './vi/money';
import { overview } from './vi/overview';

export default { zlp_app, zalo_pay_login, zlp_withdrawal_otp, ...money, ...overview } as const;
