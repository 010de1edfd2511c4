import type { ReactNode } from 'react';
import type { useDepositReward } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { ScrollView } from '../../atoms/ScrollView';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { WSubmitButton } from '../controls/WSubmitButton';
import { WTotalLine } from '../info/WTotalLine';
import { WRewardSwitch, type WRewardSwitchProps } from './WRewardSwitch';

export interface WPaymentConfirmationProps {
  reward: ReturnType<typeof useDepositReward>;
  /** What is left to pay, in dong. */
  due: number;
  dueLabel: string;
  /** How it can be paid, where there is a choice. */
  methods?: ReactNode;
  isPlacing: boolean;
  canConfirm: boolean;
  confirm: () => unknown;
  /** Of the button; else it says "confirm". */
  label?: string;
  /** What the reward's switch is called here. */
  rewardLabels?: Pick<WRewardSwitchProps, 'label' | 'balanceLabel'>;
  accessibilityLabel?: string;
  testIDScreen: string;
  /** What is paid for. */
  children: ReactNode;
}

/** The last look at a purchase: the reward may pay its part, and a press places it. */
export const WPaymentConfirmation = ({
  reward,
  due,
  dueLabel,
  methods,
  isPlacing,
  canConfirm,
  confirm,
  label,
  rewardLabels,
  accessibilityLabel = 'confirm',
  testIDScreen,
  children,
}: WPaymentConfirmationProps) => {
  const { t } = useTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        {children}
        {reward.canUseReward ? (
          <WRewardSwitch
            marginTop={12}
            balance={reward.rewardBalance}
            isUsed={reward.isUsed}
            onChange={(isWanted) => isPlacing || reward.setIsWanted(isWanted)}
            testIDScreen={testIDScreen}
            {...rewardLabels}
          />
        ) : null}
        {methods}
      </ScrollView>
      <WSubmitButton
        header={<WTotalLine label={dueLabel} amount={inDong(due)} testID={`${testIDScreen}.due.text`} />}
        separateLine
        label={label ?? t('common.confirm')}
        accessibilityLabel={accessibilityLabel}
        testIDScreen={testIDScreen}
        loading={isPlacing}
        disabled={!canConfirm}
        onPress={confirm}
      />
    </>
  );
};
