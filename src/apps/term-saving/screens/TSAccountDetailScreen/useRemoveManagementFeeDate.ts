import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { dayjs } from '@/core/utils';

interface Timestamp {
  seconds?: number;
}

interface SavingConfiguration {
  release_remove_management_fee_date?: Timestamp;
  bbc_auto_sign_date?: Timestamp;
  remove_fee_info?: unknown;
  change_fee_display?: unknown;
}

const startOfDay = (timestamp?: Timestamp) => dayjs((timestamp?.seconds ?? 0) * 1000).startOf('day');

/** Since when new savings cost no management fee, and what the configuration says about it. */
export const useRemoveManagementFeeDate = () => {
  const { data } = useQueryDocument<SavingConfiguration>(DocumentPath.configs_saving);
  return {
    releaseRemoveManagementFeeDate: startOfDay(data.release_remove_management_fee_date),
    bbcAutoSignDate: startOfDay(data.bbc_auto_sign_date),
    remove_fee_info: data.remove_fee_info,
    change_fee_display: data.change_fee_display,
  };
};
