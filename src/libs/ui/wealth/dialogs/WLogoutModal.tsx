import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Button } from '../../atoms/Button';
import { Modal } from '../../molecules/Modal';
import { WButton } from '../controls/WButton';
import { WLink } from '../controls/WLink';
import { DialogCard } from './DialogCard';

export interface WLogoutModalProps {
  isVisible: boolean;
  /** What is left; the account unless given. */
  title?: string;
  content?: string;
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
  const { title = t('side_menu.logout_account'), content = t('side_menu.logout_account_sure') } = props;
  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackButtonPress={closeModal}
      animationIn="fadeIn"
      animationOut="fadeOut"
    >
      <DialogCard title={title} content={content}>
        <LogoutButton onPress={onLogoutButtonPress} />
        <WLink
          label={t('side_menu.nope')}
          accessibilityLabel="cancel_logout"
          alignSelf="center"
          marginTop={16}
          onPress={closeModal}
        />
      </DialogCard>
    </Modal>
  );
};
