export { GET_SYSTEM_MAINTENANCE, getSystemMaintenance, useIsFSMaintaining } from './maintenance';
export { loadRemoteConfig, startCrashReporting } from './startUp';
