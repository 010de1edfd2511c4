/*
 * Turns a sub-account record, whose fields may all be missing, into an option for the deposit
 * card.
 */
import { RodizoSubAccountType, StockAccount } from '@/core/constants/stock';
import { t } from '@/core/texts';
import type { STAccountOption } from './STStockAccountDepositCard';

interface SubAccount {
  sub_account_no?: string | null;
  sub_account_type?: string | null;
  cash?: number | null;
}

/** A sub-account at the partner as it can be chosen. */
export const toSubAccountOption = ({
  sub_account_no,
  sub_account_type,
  cash,
}: SubAccount): STAccountOption => {
  // A margin account's name ends in the last two characters: "12345601" gives " - 01", and a
  // missing number leaves " - " alone.
  const id = sub_account_no ?? '';
  // Anything but MG, null included, is treated as a normal account.
  const isMargin = sub_account_type === RodizoSubAccountType.MG;
  return {
    id,
    name: isMargin
      ? t('stock.main_portfolio.rodizo_margin_account', { accountName: ` - ${id.slice(-2)}` })
      : t('stock.main_portfolio.rodizo_normal_account'),
    type: StockAccount.RODIZO,
    buyPower: cash ?? undefined,
    accountType: isMargin ? RodizoSubAccountType.MG : RodizoSubAccountType.NM,
  };
};
