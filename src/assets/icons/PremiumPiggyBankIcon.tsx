/*
 * Follows PremiumBankIcon with a piggy outline. The top and bottom given to GoldPath are in the
 * outline's 256-unit grid, because the path sits inside the scaled group.
 */
import Svg, { G, type SvgProps } from 'react-native-svg';
import { piggyOutline } from '../drawings/glyphs';
import { GoldPath, GoldRing, InSquare } from '../drawings/gold';

export const PremiumPiggyBankIcon = (props: SvgProps) => (
  <Svg width={40} height={40} fill="none" {...props}>
    <InSquare>
      <GoldRing />
      <G transform="translate(10 10) scale(0.078)">
        <GoldPath d={piggyOutline} top={32} bottom={224} />
      </G>
    </InSquare>
  </Svg>
);
