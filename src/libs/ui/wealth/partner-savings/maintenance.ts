import { useEffect } from 'react';
import { useReturning } from '@/core/hooks';
import { getPartnerMaintenance, SavingsPartnerMaintenanceCode } from '@/core/partner-savings';
import { useAppSelector } from '@/core/state';

const { ACCOUNT_OPENING_MAINTENANCE, CONTRACT_MAINTENANCE } = SavingsPartnerMaintenanceCode;
const UNKNOWN = '--';

/** Whether the partner holds that now. This is read on each visit: maintenance begins and ends while the app is open. */
export const useIsInMaintenance = (code: SavingsPartnerMaintenanceCode) => {
  useEffect(() => void getPartnerMaintenance(), []);
  useReturning(getPartnerMaintenance);
  return useAppSelector(
    ({ savingKafiPartner }) => savingKafiPartner.maintenance[code]?.isMaintenance === true,
  );
};

/** What the partner holds now, and until when; nothing while all is open. */
export const useMaintenanceNotice = () => {
  const maintenance = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.maintenance);
  const holdsOpening = useIsInMaintenance(ACCOUNT_OPENING_MAINTENANCE);
  const holdsContracts = useIsInMaintenance(CONTRACT_MAINTENANCE);
  if (!holdsOpening && !holdsContracts) return undefined;
  const { fromDate, fromTime, toDate, toTime } =
    maintenance[holdsOpening ? ACCOUNT_OPENING_MAINTENANCE : CONTRACT_MAINTENANCE] ?? {};
  const kind = holdsOpening && holdsContracts ? 'both' : holdsOpening ? 'account_opening' : 'contract';
  return {
    text: `savings_kafi_maintenance_modal.description_${kind}` as const,
    values: {
      fromDate: fromDate || UNKNOWN,
      fromTime: fromTime || UNKNOWN,
      toDate: toDate || UNKNOWN,
      toTime: toTime || UNKNOWN,
    },
  };
};
