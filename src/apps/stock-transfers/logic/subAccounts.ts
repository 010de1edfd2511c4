import type { RodizoSubAccount } from '@/apps/stock/state';
import { RodizoSubAccountType } from '@/core/constants/stock';
import { t } from '@/core/texts';

export const nameOfSubAccount = ({ sub_account_type: type }: RodizoSubAccount = {}) =>
  t(
    type === RodizoSubAccountType.MG
      ? 'stock.transfer_choose_account.MG'
      : 'stock.transfer_choose_account.NM',
  );
