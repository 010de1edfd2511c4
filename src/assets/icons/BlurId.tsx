/*
 * An ID card seen through a veil: the white rectangle, 70% opaque, has to follow the card to fade
 * it.
 */
import { Rect } from 'react-native-svg';
import { IdCard } from '../drawings/IdCard';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const BlurId = picture(72, 48, () => (
  <>
    <IdCard x={5} y={-7} size={62} paper={palette.mist} />
    <Rect x={8} y={4} width={56} height={41} rx={6} fill={palette.white} opacity={0.7} />
  </>
));
