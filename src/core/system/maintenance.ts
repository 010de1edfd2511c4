import { useEffect } from 'react';
import { client, appGraphql } from '../graphql';
import { useReturning } from '../reading';
import { store, updateIsFsMaintaining, useAppSelector } from '../state';
import { showApiError } from '../toast';
import { isSystemMaintenanceFSWithdrawal } from '../utils/flags';

export const GET_SYSTEM_MAINTENANCE = appGraphql(`
  query system_maintenance {
    system_maintenance {
      docs {
        type
        maintenanceMode
        status
        from {
          hours
          minutes
          days
        }
        to {
          hours
          minutes
          days
        }
      }
    }
  }
`);

/** Learns whether flexible savings can be withdrawn now. */
export const getSystemMaintenance = async (): Promise<void> => {
  try {
    const { data } = await client.query({ query: GET_SYSTEM_MAINTENANCE });
    const records = data?.system_maintenance?.docs ?? [];
    if (!records.length) return;
    const merging = records.find((record) => record?.type === 'sa_merging');
    store.dispatch(updateIsFsMaintaining(isSystemMaintenanceFSWithdrawal(merging)));
  } catch (error) {
    showApiError(error);
  }
};

/** Whether it can't. This is read on each visit: the app may have stayed open since the last night. */
export const useIsFSMaintaining = () => {
  useEffect(() => void getSystemMaintenance(), []);
  useReturning(() => void getSystemMaintenance());
  return useAppSelector(({ system }) => system.isFSMaintaining);
};
