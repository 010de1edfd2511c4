import type { ReactNode } from 'react';
import { LoadingAnimation } from '@/assets/animations/LoadingAnimation';
import { useTranslation, type TextKey } from '@/core/texts';
import { inDong } from '@/core/utils';
import { Box, Button, Caption, Dialog, RequirePincodeAlert, WUpdateKycModal, WFooter } from '@/libs/ui';
import { useMoneyActions } from './useMoneyActions';

interface NoticeProps {
  isVisible: boolean;
  onClose: () => void;
  picture?: ReactNode;
  title: TextKey;
  content: TextKey;
  button: TextKey;
  accessibilityLabel: string;
  tapId?: string;
}

const Notice = (props: NoticeProps) => {
  const { isVisible, onClose, picture, title, content, button, accessibilityLabel, tapId } = props;
  const { t } = useTranslation();
  return (
    <Dialog
      isVisible={isVisible}
      picture={picture}
      title={t(title)}
      content={t(content)}
      onClose={onClose}
      main={{ label: t(button), accessibilityLabel, tapId, onPress: onClose }}
    />
  );
};

const Notices = ({
  maintenance,
  slowDown,
  pinAlert,
  kycUpdate,
}: ReturnType<typeof useMoneyActions>['notices']) => (
  <>
    <Notice
      isVisible={maintenance.isVisible}
      onClose={maintenance.onHide}
      title="fs_home.maintaining_title"
      content="fs_home.maintaining_content"
      button="common.understood"
      accessibilityLabel="system_maintaining"
      tapId="system_maintaining"
    />
    <Notice
      isVisible={slowDown.isVisible}
      onClose={slowDown.onHide}
      picture={<LoadingAnimation size={100} />}
      title="fs_home.withdraw_slowdown_title"
      content="fs_home.withdraw_slowdown_description"
      button="fs_home.withdraw_slowdown_cta"
      accessibilityLabel="pending_withdraw_warning"
    />
    <RequirePincodeAlert visible={pinAlert.isVisible} onClose={pinAlert.onHide} />
    <WUpdateKycModal isVisible={kycUpdate.isVisible} onCloseModal={kycUpdate.onHide} />
  </>
);

/** The bar that moves money. */
export const DepositWithdraw = () => {
  const { t } = useTranslation();
  const { withdraw, deposit, canDeposit, limit, notices } = useMoneyActions();
  return (
    <WFooter separateLine>
      {limit && !canDeposit ? (
        <Caption textAlign="center" marginBottom={8}>
          {t('fs_detail.no_room', { limit: inDong(limit) })}
        </Caption>
      ) : null}
      <Box flexDirection="row" gap={12}>
        <Button
          flex={1}
          variation="secondary"
          label={t('fs_detail.withdraw')}
          accessibilityLabel="fs_detail.withdraw"
          testIDScreen="fs_detail_screen"
          onPress={withdraw}
        />
        <Button
          flex={1}
          label={t('fs_detail.deposit')}
          accessibilityLabel="fs_detail.deposit"
          testIDScreen="fs_detail_screen"
          disabled={!canDeposit}
          onPress={deposit}
        />
      </Box>
      <Notices {...notices} />
    </WFooter>
  );
};
