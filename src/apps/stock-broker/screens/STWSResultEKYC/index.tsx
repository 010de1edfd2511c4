import { EKYCStatus } from '@/core/constants/stock';
import { useBackHandler } from '@/core/hooks';
import { popTo, useRouteParams, useWayOut } from '@/core/navigation';
import { BrokerFrame } from '../../components/BrokerFrame';
import { useOpeningProgress } from '../../logic/opening';
import { STWSEKYCNotSuccess } from './STWSEKYCNotSuccess';
import { STWSEKYCSuccess } from './STWSEKYCSuccess';

/** How the broker's identity check has ended, and what comes next. */
export const STWSResultEKYC = () => {
  const { ekycStatus, successIndex, refId } = useRouteParams('STWSResultEKYC');
  useOpeningProgress();
  const wayOut = useWayOut();
  const leave = () => void wayOut(() => popTo('StockApp'));
  useBackHandler(leave);
  const { APPROVED, MANUAL, REJECTED } = EKYCStatus;
  if (ekycStatus === MANUAL || ekycStatus === REJECTED)
    return <STWSEKYCNotSuccess ekycStatus={ekycStatus} onLeave={leave} />;
  return (
    <BrokerFrame onBackPress={leave}>
      {ekycStatus === APPROVED ? <STWSEKYCSuccess successIndex={successIndex} refId={refId} /> : null}
    </BrokerFrame>
  );
};
