export { CitizenIdentificationIcon as STIdentifyIcon } from './CitizenIdentificationIcon';
