/** Lies above everything that is open on an iPhone, system modals included. */
export { FullWindowOverlay as WindowOverlay } from 'react-native-screens';
