import Svg, { type SvgProps } from 'react-native-svg';
import { GoldPath } from '../../drawings/gold';

/** A gold icon of the premium look from its outline on a 256-unit grid. */
export const goldGlyph = (outline: string, size = 24) =>
  function GoldGlyph(props: SvgProps) {
    return (
      <Svg width={size} height={size} viewBox="0 0 256 256" fill="none" {...props}>
        <GoldPath d={outline} top={24} bottom={232} />
      </Svg>
    );
  };
