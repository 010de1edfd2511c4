export { localPush as push } from './local/push';
