/*
 * The Google G built from strokes: each coloured arc begins where the one before it ends,
 * clockwise from the right, and a blue bar runs in from the right to the middle.
 */
import { Path } from 'react-native-svg';
import { picture } from './base/picture';

export const GoogleCircleIcon = picture(24, 24, () => (
  <>
    <Path d="M20 12a8 8 0 0 1-2.05 5.35" stroke="#4285F4" strokeWidth={3.5} />
    <Path d="M12.5 12H21.7" stroke="#4285F4" strokeWidth={3.5} />
    <Path d="M17.95 17.35a8 8 0 0 1-12.08-.21" stroke="#34A853" strokeWidth={3.5} />
    <Path d="M5.87 17.14A8 8 0 0 1 5.07 8" stroke="#FBBC05" strokeWidth={3.5} />
    <Path d="M5.07 8a8 8 0 0 1 12.88-1.35" stroke="#EA4335" strokeWidth={3.5} />
  </>
));
