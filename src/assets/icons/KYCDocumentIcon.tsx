/*
 * A 62-unit square at (5, -7) is centred on (36, 24), the canvas middle.
 */
import { IdCard } from '../drawings/IdCard';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const KYCDocumentIcon = picture(72, 48, () => <IdCard x={5} y={-7} size={62} paper={palette.mist} />);
