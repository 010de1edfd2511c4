import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CloseButton, Box, Button, Modal, Text } from '@/libs/ui';

interface LoginZLPAlertProps {
  visible: boolean;
  onChangeIsVisible?: (isVisible: boolean) => void;
  onConfirmLoginButtonPress: () => void;
  onCloseAlertPress: () => void;
}

/** The wallet mode has a sign-in of its own: this one ends first. */
export const LoginZLPAlert = (props: LoginZLPAlertProps) => {
  const { visible, onChangeIsVisible, onConfirmLoginButtonPress, onCloseAlertPress } = props;
  const { t } = useTranslation();
  return (
    <Modal isVisible={visible} onChangeIsVisible={onChangeIsVisible} onBackButtonPress={onCloseAlertPress}>
      <Box padding={20} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Box flexDirection="row" gap={12}>
          <Text bold size={18} lineHeight={26} flex={1}>
            {t('side_menu.login_zlp_alert_title')}
          </Text>
          <CloseButton onPress={onCloseAlertPress} color={themeColors.text60} />
        </Box>
        <Text marginTop={12} marginBottom={24} color={themeColors.text80}>
          {t('side_menu.login_zlp_alert_content')}
        </Text>
        <Button
          label={t('side_menu.login_zlp_alert_confirm_button')}
          accessibilityLabel="confirm_wallet_login"
          onPress={onConfirmLoginButtonPress}
        />
      </Box>
    </Modal>
  );
};
