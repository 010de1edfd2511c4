import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Modal } from '../../molecules/Modal';
import { WButton } from '../controls/WButton';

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
      <Box
        testID={`${id}_wrapper.box`}
        alignItems="center"
        padding={24}
        borderRadius={16}
        backgroundColor={themeColors.popupBackground}
      >
        <Text bold size={18} lineHeight={26} textAlign="center" testID={`${id}_label.text`}>
          {t('common.use_reward')}
        </Text>
        <Text marginTop={12} marginBottom={24} textAlign="center" testID={`${id}_value.text`}>
          {t('bank_transfer.reward_warn1')}
          {NO_BREAK_SPACE}
          <Text bold>{formatNumber(reward_amount, { showCurrency: true })}</Text>
          {NO_BREAK_SPACE}
          {t('bank_transfer.reward_warn2')}
        </Text>
        <WButton
          testID={`${id}_close.touch_area`}
          label={t('bank_transfer.understood2')}
          alignSelf="stretch"
          minHeight={46}
          onPress={onClose}
        />
      </Box>
    </Modal>
  );
};
