/*
 * Draws a gold head and shoulders on a dark disc. Gilded hands its paint to the child function,
 * and both shapes use it as their fill.
 */
import { Circle, Path } from 'react-native-svg';
import { Gilded } from '../drawings/gold';
import { picture } from './base/picture';

export const HomeAvatarPremiumIcon = picture(37, 37, () => (
  <>
    <Circle cx={18.5} cy={18.5} r={18.5} fill="#383838" />
    <Gilded top={8} bottom={30}>
      {(gold) => (
        <>
          <Circle cx={18.5} cy={14.5} r={6} fill={gold} />
          <Path d="M7.5 29.5c1.5-5 5.5-7.5 11-7.5s9.5 2.5 11 7.5a15.5 15.5 0 0 1-22 0Z" fill={gold} />
        </>
      )}
    </Gilded>
  </>
));
