import { useTranslation } from '@/core/texts';
import { formatNumber } from '@/core/utils';
import { Text } from '../../atoms/Text';
import { Modal } from '../../molecules/Modal';
import { WButton } from '../controls/WButton';
import { DialogCard } from '../dialogs/DialogCard';

const NO_BREAK_SPACE = '\u00a0';

export interface WModalRewardWarningProps {
  isVisible: boolean;
  onChangeIsVisible?: (isVisible: boolean) => void;
  reward_amount: number;
  onClose: () => void;
  testIDScreen?: string;
}

/** Says how much of the reward balance a payment will use. */
export const WModalRewardWarning = (props: WModalRewardWarningProps) => {
  const { isVisible, onChangeIsVisible, reward_amount, onClose, testIDScreen = '' } = props;
  const { t } = useTranslation();
  const id = `${testIDScreen}.reward_warning`;
  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackButtonPress={onClose}
      animationIn="fadeIn"
      animationOut="fadeOut"
      testID={`${id}.modal`}
    >
      <DialogCard
        testID={`${id}_wrapper.box`}
        title={t('common.use_reward')}
        titleTestID={`${id}_label.text`}
        content={
          <Text textAlign="center" testID={`${id}_value.text`}>
            {t('bank_transfer.reward_warn1')}
            {NO_BREAK_SPACE}
            <Text bold>{formatNumber(reward_amount, { showCurrency: true })}</Text>
            {NO_BREAK_SPACE}
            {t('bank_transfer.reward_warn2')}
          </Text>
        }
      >
        <WButton
          testID={`${id}_close.touch_area`}
          label={t('bank_transfer.understood2')}
          minHeight={46}
          onPress={onClose}
        />
      </DialogCard>
    </Modal>
  );
};
