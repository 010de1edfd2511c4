import {
  getROVOVAccount,
  MFDCRegisterAction,
  useCheckDCWhiteList,
  useCheckShowWarningMF,
  useROVOVAccount,
} from '@/core/funds';
import { useFocusedRead, useWhile } from '@/core/hooks';
import type { RouteName } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { MFWarningCollapsible, OpenDCAccountSection } from '@/libs/ui';

interface PartnerOfferProps {
  fromScreen: RouteName;
  /** Without it only the holders of our funds are told something. */
  hasOffer?: boolean;
  testIDScreen: string;
}

/** Holders of our funds learn what stays as it is; whoever may open an account at the fund partner is offered one. */
export const PartnerOffer = ({ fromScreen, hasOffer = true, testIDScreen }: PartnerOfferProps) => {
  const { canAccessDcFlow } = useCheckDCWhiteList();
  const { showWarning } = useCheckShowWarningMF();
  const { completedCreatedAccount } = useROVOVAccount();
  // The partner may decide on the account at any time.
  const { data: account, retry } = useFocusedRead(getROVOVAccount);
  useWhile(account?.register_action === MFDCRegisterAction.PENDING, retry);
  const isPutOff = useAppSelector(({ openROVOV }) => openROVOV.skipBanner);
  const isOffered = hasOffer && canAccessDcFlow && !completedCreatedAccount && !isPutOff;
  return (
    <>
      {showWarning ? <MFWarningCollapsible /> : null}
      {isOffered ? <OpenDCAccountSection fromScreen={fromScreen} testIDScreen={testIDScreen} /> : null}
    </>
  );
};
