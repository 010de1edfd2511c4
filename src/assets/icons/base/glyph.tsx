import Svg, { Path, type SvgProps } from 'react-native-svg';
import { colourOf, type Paint } from '../../drawings/palette';

/** A one-colour icon from its outline on a 256-unit grid. Callers colour it with `color`, `fill` or `stroke`. */
export const glyph = (outline: string, defaultColor: Paint | `#${string}` = 'black', size = 24) =>
  function Glyph({ color, fill, stroke, ...props }: SvgProps) {
    return (
      <Svg width={size} height={size} viewBox="0 0 256 256" {...props}>
        <Path d={outline} fill={stroke ?? fill ?? color ?? colourOf(defaultColor)} />
      </Svg>
    );
  };
