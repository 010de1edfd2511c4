import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';
import { useDisclosure } from '@/core/hooks';
import type { RouteName } from '@/core/navigation';
import { formatAmount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STDepositSheet } from './STDepositSheet';
import { STMeansPill } from './STMeansPill';

export interface STBuyingPowerButtonProps {
  /** Not there as long as it is not known. */
  frsUserBP?: number;
  userRewardBalance?: number;
  /** The reward counts as well. */
  usingReward?: boolean;
  /** In place of the usual words. */
  text?: string;
  fromScreen: RouteName;
}

/** What can be bought for, and the way to more of it. */
export const STBuyingPowerButton = (props: STBuyingPowerButtonProps) => {
  const { frsUserBP, userRewardBalance = 0, usingReward, text, fromScreen } = props;
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  const money = frsUserBP === undefined ? undefined : frsUserBP + (usingReward ? userRewardBalance : 0);
  return (
    <>
      <STMeansPill
        accessibilityLabel="go-to-deposit"
        spokenLabel={t('stock.frs_buy.deposit_label')}
        text={text ?? t('stock.frs_buy.buying_power', { buyingPower: formatAmount(money, true) })}
        onPress={onShow}
      >
        <PlusCircleIcon size={16} weight="fill" color={themeColors.primary100} />
      </STMeansPill>
      <STDepositSheet visible={isVisible} onClose={onHide} fromScreen={fromScreen} />
    </>
  );
};
