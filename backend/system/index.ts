import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { cities } from './cities.ts';
import { districtsOf, wardsOf } from './districts.ts';
import { maintenanceOf, nightlyMerging, type Maintenance } from './maintenance.ts';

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
