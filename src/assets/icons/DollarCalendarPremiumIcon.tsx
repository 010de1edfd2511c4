/*
 * A calendar page holding a crossed and underlined d. Everything is one path, so a single gold
 * gradient from y 5 to 42 runs through all of it.
 */
import { Path } from 'react-native-svg';
import { Gilded } from '../drawings/gold';
import { picture } from './base/picture';

export const DollarCalendarPremiumIcon = picture(48, 48, () => (
  <>
    <Gilded top={5} bottom={42}>
      {(gold) => (
        <Path
          d="M12.5 9.5h23a4 4 0 0 1 4 4v24a4 4 0 0 1-4 4h-23a4 4 0 0 1-4-4v-24a4 4 0 0 1 4-4ZM8.5 18.5h31M16.5 6v6.5M31.5 6v6.5M27 29.5a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0ZM27 23v10M24.5 25h5M20.5 36.8h7"
          stroke={gold}
          strokeWidth={2.6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Gilded>
  </>
));
