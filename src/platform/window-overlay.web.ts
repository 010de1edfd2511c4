export { View as WindowOverlay } from 'react-native';
