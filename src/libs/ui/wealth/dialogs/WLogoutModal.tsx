import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Text } from '../../atoms/Text';
import { Modal } from '../../molecules/Modal';
import { WButton } from '../controls/WButton';
import { WLink } from '../controls/WLink';

export interface WLogoutModalProps {
  isVisible: boolean;
  onChangeIsVisible?: (isVisible: boolean) => void;
  onLogoutButtonPress?: () => void;
  closeModal?: () => void;
}

const LogoutButton = ({ onPress }: { onPress?: () => void }) => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  const shared = { label: t('side_menu.logout'), accessibilityLabel: 'logout', onPress };
  return isPremium ? (
    <Button {...shared} />
  ) : (
    <WButton {...shared} variation="secondary-danger" minHeight={46} />
  );
};

export const WLogoutModal = (props: WLogoutModalProps) => {
  const { isVisible, onChangeIsVisible, onLogoutButtonPress, closeModal } = props;
  const { t } = useTranslation();
  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackButtonPress={closeModal}
      animationIn="fadeIn"
      animationOut="fadeOut"
    >
      <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('side_menu.logout_account')}
        </Text>
        <Text marginTop={12} marginBottom={24} textAlign="center" color={themeColors.text80}>
          {t('side_menu.logout_account_sure')}
        </Text>
        <LogoutButton onPress={onLogoutButtonPress} />
        <WLink
          label={t('side_menu.nope')}
          accessibilityLabel="cancel_logout"
          alignSelf="center"
          marginTop={16}
          onPress={closeModal}
        />
      </Box>
    </Modal>
  );
};
