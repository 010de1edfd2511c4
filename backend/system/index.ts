import { defineDomain } from '../frame/domain.ts';
import { defineState, type Store } from '../frame/store.ts';
import { cities } from './cities.ts';
import { districtsOf, wardsOf } from './districts.ts';

interface MaintenanceTime {
  hours: number;
  minutes: number;
  /** 1 for a time on the next day. */
  days: number;
}

interface Maintenance {
  type: string;
  maintenanceMode: 'on' | 'off';
  status: 'active' | 'inactive';
  from: MaintenanceTime;
  to: MaintenanceTime;
}

const nightlyMerging: Maintenance = {
  type: 'sa_merging',
  maintenanceMode: 'off',
  status: 'inactive',
  from: { hours: 23, minutes: 30, days: 0 },
  to: { hours: 0, minutes: 30, days: 1 },
};

const maintenanceOf = defineState('system.maintenance', () => ({ docs: [nightlyMerging] }));

export const system = defineDomain({
  resolvers: {
    app: {
      Query: {
        system_maintenance: (_, __, { store }) => maintenanceOf(store),
        get_cities: () => cities,
        get_districts: (_, { input }) => districtsOf(input?.city_code),
        get_wards: (_, { input }) => wardsOf(input?.district_code),
      },
    },
  },
  controls: (store: Store) => ({
    /** Changes the maintenance of an operation, for example `{ type: 'sa_merging', maintenanceMode: 'on' }`. */
    setMaintenance: (change: Partial<Maintenance> & { type: string }) => {
      const state = maintenanceOf(store);
      const known = state.docs.find(({ type }) => type === change.type) ?? nightlyMerging;
      state.docs = [...state.docs.filter(({ type }) => type !== change.type), { ...known, ...change }];
    },
  }),
});
