/*
 * Places the card as KYCDocumentIcon does, then lays a slanted, mostly opaque white band over it;
 * the band has to come second.
 */
import { Path } from 'react-native-svg';
import { IdCard } from '../drawings/IdCard';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const LightId = picture(72, 48, () => (
  <>
    <IdCard x={5} y={-7} size={62} paper={palette.mist} />
    <Path d="m40 4 20 0-26 40H14L40 4Z" fill={palette.white} opacity={0.75} />
  </>
));
