import { useTranslation } from '@/core/texts';
import { Dialog } from '@/libs/ui';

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
    <Dialog
      closesBeside
      isVisible={isVisible}
      title={t('mf_sell_confirm.confirm_modal_title')}
      content={content}
      main={{
        label: t('mf_sell_confirm.confirm_modal_cancel_button_label'),
        accessibilityLabel: 'mf_sell_modal_cancel',
        onPress: toggleConfirmModal,
      }}
      other={{
        label: t('mf_sell_confirm.confirm_modal_ok_button_label'),
        accessibilityLabel: 'mf_sell_modal_confirm',
        onPress: handleConfirmPress,
      }}
      onClose={toggleConfirmModal}
    />
  );
};
