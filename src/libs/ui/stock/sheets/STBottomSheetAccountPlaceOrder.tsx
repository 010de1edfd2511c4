import { ActivityIndicator } from 'react-native';
import { HandHoldMoneyIcon } from '@/assets/icons/HandHoldMoneyIcon';
import { WalletIcon } from '@/assets/icons/WalletIcon';
import { RodizoSubAccountType } from '@/core/constants/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { ScrollView } from '../../atoms/ScrollView';
import { Center } from '../../molecules/Center';
import { getHeight } from '../../sizing';
import { WUnread } from '../../wealth/info/WUnread';
import { STBottomSheet, type STBottomSheetProps } from './STBottomSheet';
import { STStockAccountDepositCard, type STAccountOption } from './STStockAccountDepositCard';

export interface STBottomSheetAccountPlaceOrderProps extends Omit<STBottomSheetProps, 'children' | 'title'> {
  type: 'Buy' | 'Sell';
  accounts?: readonly STAccountOption[];
  /** The owner closes the sheet and opens the order. */
  onPressAccount: (account: STAccountOption) => void;
  loading?: boolean;
  /** The accounts could not be read: reads them again. */
  onRetry?: () => void;
  height?: number;
}

const AccountIcon = ({ accountType }: STAccountOption) => {
  const Icon = accountType === RodizoSubAccountType.NM ? WalletIcon : HandHoldMoneyIcon;
  return (
    <Center width={42} height={42} borderRadius={21} backgroundColor={themeColors.popupBackground}>
      <Icon width={20} height={20} color={themeColors.primary100} />
    </Center>
  );
};

/** The choice of the partner's sub-account that an order is placed with. */
export const STBottomSheetAccountPlaceOrder = ({
  type,
  accounts = [],
  onPressAccount,
  loading,
  onRetry,
  height = getHeight(35),
  ...sheet
}: STBottomSheetAccountPlaceOrderProps) => {
  const { t } = useTranslation();
  return (
    <STBottomSheet {...sheet} title={t(`stock.stock_order_menu.${type === 'Buy' ? 'buy' : 'sell'}`)}>
      {loading ? (
        <Center height={height}>
          <ActivityIndicator size="large" color={themeColors.primary100} />
        </Center>
      ) : onRetry ? (
        <Center height={height}>
          <WUnread what={t('common.data')} onRetry={onRetry} testIDScreen="st_place_order" />
        </Center>
      ) : (
        <ScrollView style={{ height }} showsVerticalScrollIndicator={false}>
          {accounts.map((account) => (
            <STStockAccountDepositCard
              key={account.id}
              account={account}
              icon={<AccountIcon {...account} />}
              description={t('stock.stock_order_menu.buy_rodizo_description')}
              onPress={onPressAccount}
            />
          ))}
        </ScrollView>
      )}
    </STBottomSheet>
  );
};
