import { handleUpdateKyc } from '@/core/kyc';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Modal } from '../../molecules/Modal';
import { WButton } from '../controls/WButton';
import { DialogCard } from '../dialogs/DialogCard';

export interface WUpdateKycModalProps {
  isVisible: boolean;
  /** Hides the modal. */
  onCloseModal: () => void;
  onChangeIsVisible?: (isVisible: boolean) => void;
}

/** The modal needs this long to leave the screen, in ms. */
const WAY_OUT = 300;

/** Stands in a money action's place while the customer must prove their identity again. */
export const WUpdateKycModal = ({ isVisible, onCloseModal, onChangeIsVisible }: WUpdateKycModalProps) => {
  const { t } = useTranslation();
  const reason = useAppSelector((state) => state.kyc.needReKyc?.reason);
  const update = () => {
    onCloseModal();
    setTimeout(() => handleUpdateKyc(reason), WAY_OUT);
  };
  return (
    <Modal
      isVisible={isVisible}
      onChangeIsVisible={onChangeIsVisible}
      onBackdropPress={onCloseModal}
      onBackButtonPress={onCloseModal}
    >
      <DialogCard title={t('kyc.update_kyc.modal_title')} content={t('kyc.update_kyc.modal_description')}>
        <WButton
          minHeight={46}
          label={t('kyc.update_kyc.modal_cta')}
          accessibilityLabel="update"
          onPress={update}
        />
      </DialogCard>
    </Modal>
  );
};
