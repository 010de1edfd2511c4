/*
 * An ID card with a jagged red crack from top to bottom, stroked after the card so that it lies on
 * top.
 */
import { Path } from 'react-native-svg';
import { IdCard } from '../drawings/IdCard';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const BrokeId = picture(72, 48, () => (
  <>
    <IdCard x={5} y={-7} size={62} paper={palette.mist} />
    <Path d="m42 1-7 14 8 8-9 9 5 15" stroke={palette.red} strokeWidth={2.5} strokeLinejoin="round" />
  </>
));
