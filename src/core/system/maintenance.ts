import { client, appGraphql } from '../graphql';
import { store, updateIsFsMaintaining } from '../state';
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
