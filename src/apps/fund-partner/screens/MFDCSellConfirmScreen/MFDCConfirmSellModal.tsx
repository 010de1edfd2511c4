import { useTranslation } from '@/core/texts';
import { Button, DialogCard, Modal, WButton } from '@/libs/ui';

interface MFDCConfirmSellModalProps {
  isVisible: boolean;
  /** What is about to be sold. */
  content: string;
  toggleConfirmModal: () => void;
  handleConfirmPress: () => void;
}

/** Asks once more. Staying is the prominent answer, since a sale can't be taken back. */
export const MFDCConfirmSellModal = ({
  isVisible,
  content,
  toggleConfirmModal,
  handleConfirmPress,
}: MFDCConfirmSellModalProps) => {
  const { t } = useTranslation();
  return (
    <Modal
      isVisible={isVisible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      onBackdropPress={toggleConfirmModal}
      onBackButtonPress={toggleConfirmModal}
    >
      <DialogCard title={t('mf_dc_order.sure_title')} content={content}>
        <Button
          label={t('mf_dc_order.keep')}
          accessibilityLabel="mf_sell_modal_cancel"
          onPress={toggleConfirmModal}
        />
        <WButton
          variation="tertiary"
          marginTop={8}
          label={t('mf_dc_order.sell_for_sure')}
          accessibilityLabel="mf_sell_modal_confirm"
          onPress={handleConfirmPress}
        />
      </DialogCard>
    </Modal>
  );
};
