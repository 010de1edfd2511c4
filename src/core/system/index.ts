export { GET_SYSTEM_MAINTENANCE, getSystemMaintenance } from './maintenance';
export { loadRemoteConfig, startCrashReporting } from './startUp';
