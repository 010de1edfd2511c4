import { useRef } from 'react';
import { Config } from '@/core/config';
import { EKYCStatus } from '@/core/constants/stock';
import { useWSUpdateAccountStatus } from '../api/opening';
import { BrokerPage } from '../components/BrokerPage';
import { showOpeningResult } from '../logic/opening';
import { checkOutcomeOf } from '../logic/pageOutcomes';

/** The broker's identity check. */
export const STACBSWebView = () => {
  const reportStatus = useWSUpdateAccountStatus();
  // A web view reports the same address more than once.
  const hasEnded = useRef(false);
  const follow = (address: string) => {
    const ekycStatus = checkOutcomeOf(address);
    if (!ekycStatus || hasEnded.current) return;
    hasEnded.current = true;
    reportStatus(ekycStatus);
    showOpeningResult({ ekycStatus, ...(ekycStatus === EKYCStatus.APPROVED && { successIndex: 2 }) });
  };
  return <BrokerPage url={Config.RN_STOCK_WEB_VIEW_API} onAddress={follow} />;
};
