import { useRef } from 'react';
import { EKYCStatus } from '@/core/constants/stock';
import { useRouteParams } from '@/core/navigation';
import { reportSignature } from '../api/opening';
import { BrokerPage } from '../components/BrokerPage';
import { showOpeningResult, signaturePageOf } from '../logic/opening';
import { signatureIn, TELL_ADDRESS } from '../logic/pageOutcomes';

/** The broker's page on which the customer lets the app trade. */
export const STACBSDelegacyWebView = () => {
  const { refId } = useRouteParams('STACBSDelegacyWebView');
  const hasEnded = useRef(false);
  const handleNavigateWhenDelegacySucceeded = (address: string) => {
    const id = signatureIn(address);
    if (!id || hasEnded.current) return;
    hasEnded.current = true;
    reportSignature(id);
    showOpeningResult({ ekycStatus: EKYCStatus.APPROVED, successIndex: 3 });
  };
  return (
    <BrokerPage
      url={signaturePageOf(refId)}
      script={TELL_ADDRESS}
      onAddress={handleNavigateWhenDelegacySucceeded}
    />
  );
};
