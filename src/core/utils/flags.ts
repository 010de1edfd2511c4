import { store, type RootState } from '../state';
import { inVietnam } from './dates';
import { serverNow } from './serverTime';
import { AB_TEST_AI_NEWS_RELEASE, AI_NEWS_RELEASE_VALUE } from './values';

/** Whether the community is on: its own switch, and the A/B value when there is one. */
export const isCommunityOn = ({ community, remoteConfig }: RootState): boolean => {
  const release = remoteConfig.abTest[AB_TEST_AI_NEWS_RELEASE];
  return community.isEnabled && (!release || release === AI_NEWS_RELEASE_VALUE.TRUE);
};

export const checkEnabledCommunity = (): boolean => isCommunityOn(store.getState());

interface MaintenanceTime {
  hours?: number | null;
  minutes?: number | null;
  days?: number | null;
}

export interface MaintenanceRecord {
  type?: string | null;
  /** "on" suspends at every hour. */
  maintenanceMode?: string | null;
  status?: string | null;
  from?: MaintenanceTime | null;
  to?: MaintenanceTime | null;
}

const MINUTES_A_DAY = 24 * 60;

const minutesOf = (time: MaintenanceTime | null | undefined) =>
  (time?.days ?? 0) * MINUTES_A_DAY + (time?.hours ?? 0) * 60 + (time?.minutes ?? 0);

/**
 * Whether flexible-savings withdrawals are suspended now: by hand, or inside the daily window of an active record. A
 * window that ends a day later is also open in the first hours of the day.
 */
export const isSystemMaintenanceFSWithdrawal = (record?: MaintenanceRecord | null): boolean => {
  if (!record) return false;
  if (record.maintenanceMode === 'on') return true;
  if (record.status !== 'active') return false;
  const now = inVietnam(serverNow());
  const minute = now.hour() * 60 + now.minute();
  const isOpenAt = (time: number) => minutesOf(record.from) <= time && time < minutesOf(record.to);
  return isOpenAt(minute) || isOpenAt(minute + MINUTES_A_DAY);
};
