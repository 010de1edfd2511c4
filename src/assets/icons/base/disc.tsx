import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';
import { colourOf, type Paint } from '../../drawings/palette';
import { picture } from './picture';

/** A product's picture: a drawing of 48 by 48 units on a coloured disc. */
export const disc = (drawing: () => ReactNode, tint: Paint | `#${string}` = 'mist') =>
  picture(48, 48, () => (
    <>
      <Circle cx={24} cy={24} r={24} fill={colourOf(tint)} />
      {drawing()}
    </>
  ));
