export { fetchLocalValues as fetchRemoteConfig } from './local/remote-config';
