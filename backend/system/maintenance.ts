// Which operations rest, by hand or every night. The app tells customers beforehand.
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY, midnight } from '../frame/workingDays.ts';

interface MaintenanceTime {
  hours: number;
  minutes: number;
  /** 1 for a time on the next day. */
  days: number;
}

export interface Maintenance {
  type: string;
  maintenanceMode: 'on' | 'off';
  status: 'active' | 'inactive';
  from: MaintenanceTime;
  to: MaintenanceTime;
}

/** While flexible savings are merged, nobody withdraws from them. */
export const nightlyMerging: Maintenance = {
  type: 'sa_merging',
  maintenanceMode: 'off',
  status: 'inactive',
  from: { hours: 23, minutes: 30, days: 0 },
  to: { hours: 0, minutes: 30, days: 1 },
};

export const maintenanceOf = defineState('system.maintenance', () => ({ docs: [nightlyMerging] }));

const MINUTE = 60_000;
const after = ({ days, hours, minutes }: MaintenanceTime) => days * DAY + (hours * 60 + minutes) * MINUTE;

/** Whether an operation rests now: as long as it is switched on, or in the hours of an active one. */
const isResting = (store: Store, type: string) => {
  const record = maintenanceOf(store).docs.find((one) => one.type === type);
  if (record?.maintenanceMode === 'on') return true;
  if (record?.status !== 'active') return false;
  const now = store.clock.now();
  const today = midnight(now);
  // Last night's may not be over yet.
  return [today - DAY, today].some((day) => day + after(record.from) <= now && now < day + after(record.to));
};

/** Refuses to take money out of flexible savings while they are merged. */
export const checkMerging = (store: Store) => {
  if (isResting(store, 'sa_merging')) refuse('withdrawals_rest');
};
