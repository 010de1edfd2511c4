import type { Icon } from 'phosphor-react-native';
import { LockSimpleIcon } from 'phosphor-react-native/src/icons/LockSimple';
import { MinusIcon } from 'phosphor-react-native/src/icons/Minus';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { useDisclosure, useInterestRateString } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, TouchArea } from '@/libs/ui';
import { Notice } from '../../components/Notice';

const SIZE = 56;
const LOCK = 22;

interface WayProps {
  name: string;
  label: string;
  icon: Icon;
  /** Above the button. */
  note?: string;
  isLocked: boolean;
  onPress: () => void;
}

const Way = ({ name, label, icon: WayIcon, note, isLocked, onPress }: WayProps) => (
  <TouchArea
    label={name}
    testID={`zlp_home_screen.${name}.touch_area`}
    alignItems="center"
    width={112}
    onPress={onPress}
  >
    <Box height={26}>
      {note ? (
        <Box
          paddingHorizontal={8}
          paddingVertical={1}
          borderRadius={10}
          backgroundColor={themeColors.destructive}
        >
          <Text semiBold size={12} lineHeight={18} color={themeColors.white}>
            {note}
          </Text>
        </Box>
      ) : null}
    </Box>
    <Center width={SIZE} height={SIZE} borderRadius={SIZE / 2} backgroundColor={themeColors.primary100}>
      <WayIcon size={24} weight="bold" color={themeColors.white} />
      {isLocked ? (
        <Center
          position="absolute"
          right={-4}
          bottom={-4}
          width={LOCK}
          height={LOCK}
          borderRadius={LOCK / 2}
          backgroundColor={themeColors.background700}
        >
          <LockSimpleIcon size={14} weight="fill" color={themeColors.text60} />
        </Center>
      ) : null}
    </Center>
    <Text semiBold marginTop={8}>
      {label}
    </Text>
  </TouchArea>
);

interface ZLPDepositWithdrawProps {
  onPressDeposit: () => void;
  onPressWithdraw: () => void;
  isEmptyBanks: boolean;
  isNotEnoughAmount: boolean;
  /** Under maintenance: a press says so. */
  disabledDeposit: boolean;
  disabledWithdraw: boolean;
  /** A yearly fraction; undefined is not known. */
  interestRate?: number;
}

/** The ways in and out for money. A withdrawal needs somewhere to go, and something to take. */
export const ZLPDepositWithdraw = (props: ZLPDepositWithdrawProps) => {
  const { onPressDeposit, onPressWithdraw, isEmptyBanks, isNotEnoughAmount, interestRate } = props;
  const { t } = useTranslation();
  const rate = useInterestRateString(interestRate);
  const bankNotice = useDisclosure();
  const amountNotice = useDisclosure();

  const handleWithdraw = () => {
    if (isEmptyBanks) bankNotice.onShow();
    else if (isNotEnoughAmount) amountNotice.onShow();
    else onPressWithdraw();
  };
  const addBank = () => {
    bankNotice.onHide();
    navigate('ZLPAddBankScreen', { fromScreen: 'ZLPHomeScreen' });
  };

  return (
    <Box flexDirection="row" justifyContent="center" gap={24} marginTop={12}>
      <Way
        name="withdraw"
        label={t('zlp_home.withdraw')}
        icon={MinusIcon}
        isLocked={props.disabledWithdraw}
        onPress={handleWithdraw}
      />
      <Way
        name="deposit"
        label={t('zlp_home.deposit')}
        icon={PlusIcon}
        note={rate}
        isLocked={props.disabledDeposit}
        onPress={onPressDeposit}
      />
      <Notice
        visible={bankNotice.isVisible}
        onClose={bankNotice.onHide}
        title="zlp_withdrawal_confirm.add_bank_account.title"
        description="zlp_withdrawal_confirm.add_bank_account.description"
        button="zlp_withdrawal_confirm.add_bank_account.add_bank"
        buttonId="zlp_withdrawal_confirm.add_bank_account.description"
        onPress={addBank}
      />
      <Notice
        visible={amountNotice.isVisible}
        onClose={amountNotice.onHide}
        title="zlp_app.not_enough_money.title"
        description="zlp_app.not_enough_money.description"
        button="zlp_app.not_enough_money.cta"
        buttonId="zlp_app.not_enough_money.cta"
      />
    </Box>
  );
};
