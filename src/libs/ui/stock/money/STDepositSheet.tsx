import { ArrowsLeftRightIcon } from 'phosphor-react-native/src/icons/ArrowsLeftRight';
import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { useEffect } from 'react';
import { push, type RouteName } from '@/core/navigation';
import { depositFRSFromSavingFlow, formatDong, useUserSavingBalance } from '@/core/stock';
import { useIsFSMaintaining } from '@/core/system';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STBottomMenuItem } from '../STBottomMenuItem';
import { STText } from '../STText';
import { STBottomSheet } from '../sheets/STBottomSheet';

const TEXTS = {
  title: 'stock.frs_buy.deposit_label',
  bank: 'stock.frs_buy.deposit_from_bank_account_label',
  bankDescription: 'stock.frs_buy.to_mavelo_account',
  savings: 'stock.frs_buy.convert_from_saving',
  savingsBalance: 'stock.frs_buy.saving_balance_label',
} satisfies Record<string, TextKey>;

export interface STDepositSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Where the customer comes back to. */
  fromScreen: RouteName;
  /** Only offers the savings. */
  hidesBank?: boolean;
  /** In place of the usual words. */
  texts?: Partial<Record<keyof typeof TEXTS, TextKey>>;
}

const Savings = ({ fromScreen, onClose, texts }: STDepositSheetProps) => {
  const { t } = useTranslation();
  const words = { ...TEXTS, ...texts };
  const isMaintaining = useIsFSMaintaining();
  const { userSavingBalance, state, getUserSavingBalance } = useUserSavingBalance();
  useEffect(() => void getUserSavingBalance(), [getUserSavingBalance]);
  const isDisabled = isMaintaining || userSavingBalance <= 0;
  return (
    <STBottomMenuItem
      icon={<ArrowsLeftRightIcon size={20} color={themeColors.primary100} />}
      title={t(words.savings)}
      disabled={isDisabled}
      renderDescription={() => (
        <STText size={12} lineHeight={16} color={isDisabled ? themeColors.text40 : themeColors.text80}>
          {`${t(words.savingsBalance)}: `}
          <STText size={12} lineHeight={16} bold color={isDisabled ? themeColors.text40 : undefined}>
            {formatDong(state === 'read' ? userSavingBalance : undefined)}
          </STText>
        </STText>
      )}
      onPress={() => {
        onClose();
        depositFRSFromSavingFlow.start(fromScreen);
      }}
    />
  );
};

/** Where money for the own account may come from. */
export const STDepositSheet = (props: STDepositSheetProps) => {
  const { visible, onClose, fromScreen, hidesBank, texts } = props;
  const { t } = useTranslation();
  const words = { ...TEXTS, ...texts };
  return (
    <STBottomSheet visible={visible} title={t(words.title)} onClose={onClose}>
      {!hidesBank && (
        <STBottomMenuItem
          icon={<BankIcon size={20} color={themeColors.primary100} />}
          title={t(words.bank)}
          description={t(words.bankDescription)}
          onPress={() => {
            onClose();
            push('STFRSDepositInfo', { from_screen: fromScreen });
          }}
        />
      )}
      {visible && <Savings {...props} />}
    </STBottomSheet>
  );
};
