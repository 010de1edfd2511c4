import { STWSEKYCManualImage } from '@/assets/images/STWSEKYCManualImage';
import { STWSEKYCRejectedImage } from '@/assets/images/STWSEKYCRejectedImage';
import { EKYCStatus } from '@/core/constants/stock';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { STButton, STUnsuportedBottomSheet } from '@/libs/ui';
import { Decision } from '../../components/Decision';
import { BrokerFrame } from '../../components/BrokerFrame';
import { useIdentityCheck } from '../../logic/opening';

const VIEWS = {
  MANUAL: {
    Picture: STWSEKYCManualImage,
    title: 'stock.open_ws_account.manual_title',
    text: 'stock.open_ws_account.manual_description',
    button: 'stock.open_ws_account.manual_button_title',
  },
  REJECTED: {
    Picture: STWSEKYCRejectedImage,
    title: 'stock.open_ws_account.rejected_title',
    text: 'stock.open_ws_account.rejected_description',
    button: 'stock.open_ws_account.rejected_button_title',
  },
} as const;

interface STWSEKYCNotSuccessProps {
  ekycStatus: keyof typeof VIEWS;
  onLeave: () => void;
}

/** The broker looks at the customer's pictures, or has not recognised the customer. */
export const STWSEKYCNotSuccess = ({ ekycStatus, onLeave }: STWSEKYCNotSuccessProps) => {
  const { t } = useTranslation();
  const { start, isStarting, unsupported } = useIdentityCheck();
  const { button, ...view } = VIEWS[ekycStatus];
  const isRejected = ekycStatus === EKYCStatus.REJECTED;
  return (
    <>
      <BrokerFrame
        onBackPress={onLeave}
        footer={
          <STButton
            title={t(button)}
            loading={isStarting}
            accessibilityLabel={isRejected ? 'start-ekyc-again' : 'understood'}
            onPress={isRejected ? () => start(false) : goBack}
          />
        }
      >
        <Decision {...view} />
      </BrokerFrame>
      <STUnsuportedBottomSheet {...unsupported} />
    </>
  );
};
