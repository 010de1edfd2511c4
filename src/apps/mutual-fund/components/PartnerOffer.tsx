import { useCheckDCWhiteList, useCheckShowWarningMF, useROVOVAccount } from '@/core/funds';
import type { RouteName } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { MFWarningCollapsible, OpenDCAccountSection } from '@/libs/ui';

interface PartnerOfferProps {
  fromScreen: RouteName;
  testIDScreen: string;
}

/** Offers an account at the fund partner to who may open one; holders of our funds learn what stays as it is. */
export const PartnerOffer = ({ fromScreen, testIDScreen }: PartnerOfferProps) => {
  const { canAccessDcFlow } = useCheckDCWhiteList();
  const { showWarning } = useCheckShowWarningMF();
  const { completedCreatedAccount } = useROVOVAccount();
  const isPutOff = useAppSelector(({ openROVOV }) => openROVOV.skipBanner);
  if (!canAccessDcFlow) return null;
  return (
    <>
      {showWarning ? <MFWarningCollapsible /> : null}
      {completedCreatedAccount || isPutOff ? null : (
        <OpenDCAccountSection fromScreen={fromScreen} testIDScreen={testIDScreen} />
      )}
    </>
  );
};
