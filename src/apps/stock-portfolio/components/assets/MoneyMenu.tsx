import type { Icon } from 'phosphor-react-native';
import { ArrowsLeftRightIcon } from 'phosphor-react-native/src/icons/ArrowsLeftRight';
import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { HandWithdrawIcon } from 'phosphor-react-native/src/icons/HandWithdraw';
import { PiggyBankIcon } from 'phosphor-react-native/src/icons/PiggyBank';
import { useDisclosure } from '@/core/hooks';
import { navigate, push, type RouteName } from '@/core/navigation';
import { accountText, useUserCanWithdraw } from '@/core/session';
import { useAppSelector } from '@/core/state';
import { depositFRSFromSavingFlow } from '@/core/stock';
import { useIsFSMaintaining } from '@/core/system';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STBottomMenuItem, STBottomSheet, STRequirePincodeAlert, STText } from '@/libs/ui';
import { useDong } from '../../logic/useDong';

interface MoneyMenuProps {
  visible: boolean;
  onClose: () => void;
  buyingPower?: number | null;
  /** The flexible savings that can move into the account; missing while not known. */
  disposableSaving?: number;
}

interface Way {
  icon: Icon;
  title: TextKey;
  description: TextKey;
  /** Whose account the money goes to, in place of the description: the next step is the PIN's. */
  target?: string;
  /** Stands after the description; null while not known. */
  amount?: number | null;
  disabled?: boolean;
  needsPin?: boolean;
  screen: RouteName;
  open: () => void;
}

const from = 'STPortfolioScreen';

/** A window opens once the one before it has closed, in ms. */
const CLOSES = 300;

const useWays = ({ buyingPower, disposableSaving }: MoneyMenuProps): Way[] => {
  const canWithdraw = useUserCanWithdraw();
  const target = useAppSelector(({ user }) => accountText(user?.bank_info));
  const isFSMaintaining = useIsFSMaintaining();
  return [
    {
      icon: BankIcon,
      title: 'stock.portfolio_asset_tab.deposit_from_bank_account_label',
      description: 'stock.portfolio_asset_tab.deposit_to_mavelo_account_label',
      screen: 'STFRSDepositInfo',
      open: () => push('STFRSDepositInfo', { from_screen: from }),
    },
    {
      icon: ArrowsLeftRightIcon,
      title: 'stock.portfolio_asset_tab.deposit_from_saving_label',
      description: 'stock.portfolio_asset_tab.saving_balance_label',
      amount: disposableSaving ?? null,
      disabled: !disposableSaving || disposableSaving < 0 || isFSMaintaining,
      needsPin: true,
      screen: 'STFRSDepositFromSaving',
      open: () => depositFRSFromSavingFlow.start(from),
    },
    {
      icon: PiggyBankIcon,
      title: 'stock.portfolio_asset_tab.withdraw_to_fs_label',
      description: 'stock.portfolio_asset_tab.withdraw_to_fs_description',
      amount: buyingPower ?? 0,
      disabled: !buyingPower,
      screen: 'STFRSWithdrawToFS',
      open: () => navigate('STFRSWithdrawToFS'),
    },
    {
      icon: HandWithdrawIcon,
      title: 'stock.portfolio_asset_tab.withdrawal_to_bank_account_label',
      description: 'stock.portfolio_asset_tab.withdrawal_from_mavelo_account_label',
      target,
      needsPin: true,
      screen: 'STFRSWithdrawal',
      open: () =>
        canWithdraw
          ? navigate('STFRSWithdrawal')
          : navigate('WithdrawConditionsScreen', { nextScreen: 'STFRSWithdrawal', fromScreen: from }),
    },
  ];
};

const Description = ({ description, target, amount, disabled }: Way) => {
  const { t } = useTranslation();
  const show = useDong();
  const look = { size: 12, lineHeight: 16, color: disabled ? themeColors.text40 : themeColors.text80 };
  return (
    <STText {...look}>
      {target || t(description)}
      {amount !== undefined && (
        <>
          {': '}
          <STText {...look} bold>
            {show(amount)}
          </STText>
        </>
      )}
    </STText>
  );
};

/** The ways of money into the own account and out of it. */
export const MoneyMenu = (props: MoneyMenuProps) => {
  const { visible, onClose } = props;
  const { t } = useTranslation();
  const missingPin = useDisclosure();
  const hasPin = useAppSelector(({ user }) => user?.has_pin_code);
  const ways = useWays(props);
  const go = ({ needsPin, open }: Way) => {
    onClose();
    if (needsPin && !hasPin) setTimeout(missingPin.onShow, CLOSES);
    else open();
  };
  return (
    <>
      <STBottomSheet
        visible={visible}
        title={t('stock.portfolio_asset_tab.deposit_and_withdraw_label')}
        onClose={onClose}
      >
        {ways.map((way) => (
          <STBottomMenuItem
            key={way.screen}
            icon={<way.icon size={20} color={themeColors.primary100} />}
            title={t(way.title)}
            renderDescription={() => <Description {...way} />}
            disabled={way.disabled}
            onPress={() => go(way)}
          />
        ))}
      </STBottomSheet>
      <STRequirePincodeAlert visible={missingPin.isVisible} onClose={missingPin.onHide} />
    </>
  );
};
