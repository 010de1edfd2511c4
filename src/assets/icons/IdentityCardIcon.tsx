export { CitizenIdentificationIcon as IdentityCardIcon } from './CitizenIdentificationIcon';
