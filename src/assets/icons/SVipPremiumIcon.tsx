/*
 * Draws a gold crown on a near-black disc that fills the canvas. The crown is the function child
 * of Gilded because its fill is the paint that Gilded passes in.
 */
import { Circle, Path } from 'react-native-svg';
import { Gilded } from '../drawings/gold';
import { picture } from './base/picture';

export const SVipPremiumIcon = picture(32, 32, () => (
  <>
    <Circle cx={16} cy={16} r={16} fill="#212121" />
    <Gilded top={8} bottom={24}>
      {(gold) => (
        <Path
          d="M7.4 11.6c-.2-1 1-1.7 1.8-1l3.8 3.4 2.2-5a.9.9 0 0 1 1.6 0l2.2 5 3.8-3.4c.8-.7 2 0 1.8 1l-2 9.6a1.5 1.5 0 0 1-1.5 1.2H10.9a1.5 1.5 0 0 1-1.5-1.2l-2-9.6Z"
          fill={gold}
        />
      )}
    </Gilded>
  </>
));
