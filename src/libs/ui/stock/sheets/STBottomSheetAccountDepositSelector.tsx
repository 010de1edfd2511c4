import { RodizoSubAccountType, StockAccount } from '@/core/constants';
import { push } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { ScrollView } from '../../atoms/ScrollView';
import { getHeight } from '../../sizing';
import { STUnSupportFRSBuy } from '../dialogs/STUnSupportFRSBuy';
import { STBottomSheet, type STBottomSheetProps } from './STBottomSheet';
import { STStockAccountDepositCard, type STAccountOption } from './STStockAccountDepositCard';

export interface STBottomSheetAccountDepositSelectorProps extends Omit<STBottomSheetProps, 'children'> {
  accounts?: readonly STAccountOption[];
  height?: number;
}

/** The choice of the stock account that takes the customer's money. */
export const STBottomSheetAccountDepositSelector = ({
  accounts = [],
  title,
  height = getHeight(40),
  ...sheet
}: STBottomSheetAccountDepositSelectorProps) => {
  const { t } = useTranslation();
  const isOwnClosed = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableFRSDeposit);
  const open = ({ id, type, accountType = RodizoSubAccountType.NM }: STAccountOption) => {
    sheet.onClose();
    const from_screen = 'STPortfolioScreen';
    if (type === StockAccount.FRS) push('STFRSDepositInfo', { from_screen });
    else push('STRodizoDepositInfo', { from_screen, accountId: id, accountType });
  };
  const describe = ({ type, accountType = RodizoSubAccountType.NM }: STAccountOption) =>
    type === StockAccount.FRS
      ? t('stock.account_deposit_selector.deposit_to_trade_frs')
      : t(`stock.account_deposit_selector.deposit_to_trade_rodizo_${accountType}`);
  return (
    <STBottomSheet {...sheet} title={title || t('stock.account_deposit_selector.title')}>
      <ScrollView style={{ height }} showsVerticalScrollIndicator={false}>
        {accounts.map((account) =>
          account.type === StockAccount.FRS && isOwnClosed ? (
            <STUnSupportFRSBuy key={account.id} title="stock.account_deposit_selector.mavelo_account" />
          ) : (
            <STStockAccountDepositCard
              key={account.id}
              account={account}
              description={describe(account)}
              onPress={open}
            />
          ),
        )}
      </ScrollView>
    </STBottomSheet>
  );
};
