export { GET_SYSTEM_MAINTENANCE, getSystemMaintenance } from './maintenance';
export { APP_NAME, loadRemoteConfig, startCrashReporting } from './startUp';
