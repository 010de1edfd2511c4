import { ArrowsLeftRightIcon } from 'phosphor-react-native/src/icons/ArrowsLeftRight';
import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { push } from '@/core/navigation';
import { store } from '@/core/state';
import { depositFRSFromSavingFlow, useUserSavingBalance } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { inDong } from '@/core/utils';
import { STBottomMenuItem, STBottomSheet, STText } from '@/libs/ui';

const FROM = 'STHomeScreen';

interface DepositSheetProps {
  visible: boolean;
  onClose: () => void;
  balance: ReturnType<typeof useUserSavingBalance>['userSavingBalance'];
}

/** Where the money for a first stock comes from. */
export const WalkthroughDepositSheet = ({ visible, onClose, balance }: DepositSheetProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const hasSavings = (balance ?? 0) > 0;
  const fromBank = () => {
    onClose();
    logEvent('stock_visit_discovery_page', {
      status: store.getState().user?.status || 'registered',
      from_screen: FROM,
    });
    push('STFRSDepositInfo', { from_screen: FROM });
  };
  const fromSavings = () => {
    onClose();
    depositFRSFromSavingFlow.start(FROM);
  };
  return (
    <STBottomSheet
      visible={visible}
      title={t('stock.portfolio_asset_tab.deposit_and_withdraw_label')}
      onClose={onClose}
    >
      <STBottomMenuItem
        icon={<BankIcon size={18} color={themeColors.primary100} />}
        title={t('stock.portfolio_asset_tab.deposit_from_bank_account_label')}
        description={t('stock.portfolio_asset_tab.deposit_to_mavelo_account_label')}
        onPress={fromBank}
      />
      <STBottomMenuItem
        icon={<ArrowsLeftRightIcon size={18} color={themeColors.primary100} />}
        title={t('stock.portfolio_asset_tab.deposit_from_saving_label')}
        disabled={!hasSavings}
        description={
          <>
            {`${t('stock.portfolio_asset_tab.saving_balance_label')}: `}
            <STText bold size={12} color={hasSavings ? themeColors.primary100 : themeColors.primary40}>
              {inDong(balance)}
            </STText>
          </>
        }
        onPress={fromSavings}
      />
    </STBottomSheet>
  );
};
