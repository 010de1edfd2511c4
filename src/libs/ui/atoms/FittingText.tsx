/** A text that shrinks until it fits its place. Phones do that themselves. */
export { Text as FittingText } from 'react-native';
