import { useDisclosure, useSending } from '@/core/hooks';
import { store } from '@/core/state';
import { useOrderPhase } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STButton, STMaintenanceAlert, STRequirePincodeAlert, WFooter } from '@/libs/ui';
import { STCancelOrderPopup } from './STCancelOrderPopup';

interface CancelButtonProps {
  orderId: string;
  /** Orders at the broker are cancelled with a code by SMS. */
  needsPin?: boolean;
  /** Maintenance holds such an order as it would hold a new one. */
  canBeHeld?: boolean;
  /** The customer has confirmed it. */
  onCancel: () => void;
}

/** The bar that cancels an order which still waits, after one more question. */
export const CancelButton = ({ orderId, needsPin = true, canBeHeld, onCancel }: CancelButtonProps) => {
  const { t } = useTranslation();
  const question = useDisclosure();
  const pinAlert = useDisclosure();
  const { askPhase, maintenanceAlert } = useOrderPhase();
  const [press, isChecking] = useSending(async () => {
    if (canBeHeld && (await askPhase()).isHeld) return;
    if (needsPin && !store.getState().user?.has_pin_code) pinAlert.onShow();
    else question.onShow();
  });
  return (
    <>
      <WFooter>
        <STButton
          title={t('stock.cancel_order_alert.cancel_order_label')}
          accessibilityLabel={`cancel-transaction-id-${orderId}`}
          variation="primary-danger"
          loading={isChecking}
          onPress={press}
        />
      </WFooter>
      <STCancelOrderPopup
        visible={question.isVisible}
        cancelOrderPress={() => {
          question.onHide();
          onCancel();
        }}
        closePopupPress={question.onHide}
      />
      <STRequirePincodeAlert visible={pinAlert.isVisible} onClose={pinAlert.onHide} />
      <STMaintenanceAlert {...maintenanceAlert} />
    </>
  );
};
