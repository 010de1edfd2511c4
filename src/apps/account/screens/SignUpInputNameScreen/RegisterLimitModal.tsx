import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Modal, Text, WButton, type ModalProps } from '@/libs/ui';

export interface RegisterLimitModalProps extends Omit<ModalProps, 'children'> {
  onChangeIsVisible: (isVisible: boolean) => void;
}

/** This phone may register no further accounts: the only way on is back to the beginning. */
export const RegisterLimitModal = (props: RegisterLimitModalProps) => {
  const { t } = useTranslation();
  const leave = () => {
    props.onChangeIsVisible(false);
    navigate('WelcomeScreen');
  };
  return (
    <Modal animationIn="fadeIn" animationOut="fadeOut" onBackButtonPress={leave} {...props}>
      <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('sign_up_limit_break.title')}
        </Text>
        <Text marginTop={12} marginBottom={24} textAlign="center" color={themeColors.text80}>
          {t('sign_up_limit_break.content')}
        </Text>
        <WButton minHeight={46} label={t('common.understood')} accessibilityLabel="confirm" onPress={leave} />
      </Box>
    </Modal>
  );
};
