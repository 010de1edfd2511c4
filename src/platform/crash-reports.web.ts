import type { StartCrashReports } from './crash-reports';
import { recordCall } from '@/platform/recorded-calls';

export const startCrashReports: StartCrashReports = (settings) =>
  recordCall('crash-reports', 'start', settings);
