import { useTranslation } from '@/core/texts';
import { DialogCard, Modal, RequirePincodeAlert, WButton, WUpdateKycModal } from '@/libs/ui';
import type { useStartWithdrawal } from '../logic/useStartWithdrawal';

/** What stands in the way of a withdrawal. */
export const WithdrawalNotices = ({
  kycUpdate,
  pending,
  pinAlert,
}: ReturnType<typeof useStartWithdrawal>['notices']) => {
  const { t } = useTranslation();
  return (
    <>
      <Modal isVisible={pending.isVisible} onBackButtonPress={pending.onHide}>
        <DialogCard
          title={t('ts_account_detail.warning_title')}
          content={t('ts_account_detail.warning_content')}
        >
          <WButton
            minHeight={46}
            label={t('common.understood')}
            accessibilityLabel="pending_withdraw_warning"
            onPress={pending.onHide}
          />
        </DialogCard>
      </Modal>
      <RequirePincodeAlert visible={pinAlert.isVisible} onClose={pinAlert.onHide} />
      <WUpdateKycModal isVisible={kycUpdate.isVisible} onCloseModal={kycUpdate.onHide} />
    </>
  );
};
