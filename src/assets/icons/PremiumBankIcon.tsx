/*
 * Draws a gold bank inside a gold ring. The 256-unit outline shrinks to about 20 units (256 ×
 * 0.078) and starts at 10, which centres it across the 40-unit width.
 */
import Svg, { G, type SvgProps } from 'react-native-svg';
import { bankOutline } from '../drawings/glyphs';
import { GoldPath, GoldRing, InSquare } from '../drawings/gold';

export const PremiumBankIcon = (props: SvgProps) => (
  <Svg width={40} height={40} fill="none" {...props}>
    <InSquare>
      <GoldRing />
      <G transform="translate(10 9.5) scale(0.078)">
        <GoldPath d={bankOutline} top={24} bottom={216} />
      </G>
    </InSquare>
  </Svg>
);
