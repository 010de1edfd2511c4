import { useVerifyPinCodeScreenListener } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import { Box, ModalPanel, SCREEN_PADDING_HORIZONTAL, Text, WButton } from '@/libs/ui';

export interface ForceSignNewContractPopupProps {
  isVisible: boolean;
  /** The day from which the new contract is required. */
  dateForce?: Date | string;
  /** The popup must close by itself. */
  onClose: () => void;
  onSignNewContract: () => void;
}

/** The customer goes on by signing the new service contract. */
export const ForceSignNewContractPopup = (props: ForceSignNewContractPopupProps) => {
  const { isVisible, dateForce, onClose, onSignNewContract } = props;
  const { t } = useTranslation();
  useVerifyPinCodeScreenListener(onClose);
  return (
    <ModalPanel
      isVisible={isVisible}
      backdropOpacity={0.3}
      animationIn="fadeIn"
      animationOut="fadeOut"
      style={{ padding: SCREEN_PADDING_HORIZONTAL }}
    >
      <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('home.force_sign_new_contract.title')}
        </Text>
        <Text textAlign="center" marginTop={8} marginBottom={24}>
          {t('home.force_sign_new_contract.description', { date: formatDate(dateForce) })}
        </Text>
        <WButton
          minHeight={46}
          label={t('common.continue')}
          accessibilityLabel="sign-new-contract"
          onPress={onSignNewContract}
        />
      </Box>
    </ModalPanel>
  );
};
