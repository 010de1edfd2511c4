/** A browser follows fingers without a frame, so the library can wait for the first part that is dragged. */
export { View as GestureRoot } from 'react-native';
