import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Dialog } from '../../molecules/Dialog';

export interface WLogoutModalProps {
  isVisible: boolean;
  /** What is left; the account unless given. */
  title?: string;
  content?: string;
  onLogoutButtonPress?: () => void;
  closeModal?: () => void;
  hasCross?: boolean;
}

/** The `Dialog` before a sign-out. */
export const WLogoutModal = ({
  isVisible,
  onLogoutButtonPress,
  closeModal,
  hasCross,
  ...texts
}: WLogoutModalProps) => {
  const { t } = useTranslation();
  const { title = t('side_menu.logout_account'), content = t('side_menu.logout_account_sure') } = texts;
  return (
    <Dialog
      isVisible={isVisible}
      title={title}
      content={content}
      onClose={closeModal}
      hasCross={hasCross}
      main={{
        label: t('side_menu.logout'),
        accessibilityLabel: 'logout',
        tapId: 'logout',
        variation: useIsPremium() ? 'primary' : 'secondary-danger',
        onPress: onLogoutButtonPress,
      }}
      other={{
        label: t('side_menu.nope'),
        accessibilityLabel: 'cancel_logout',
        tapId: 'cancel_logout',
        onPress: closeModal,
      }}
    />
  );
};
