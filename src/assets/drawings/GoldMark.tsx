import { G } from 'react-native-svg';
import { GoldPath } from './gold';
import { COIN_OUTLINE, M_OUTLINE } from './Mark';
import { place, type Place } from './place';

/** The product's mark in gold. */
export const GoldMark = (box: Place) => (
  <G transform={place(box)}>
    <GoldPath d={M_OUTLINE} top={16} bottom={60.6} />
    <GoldPath d={COIN_OUTLINE} fillRule="evenodd" top={3.4} bottom={22.6} />
  </G>
);
