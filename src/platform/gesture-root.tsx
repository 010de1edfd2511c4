/** The frame inside which fingers are followed. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
