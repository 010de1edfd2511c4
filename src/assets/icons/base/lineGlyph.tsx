import Svg, { Path, type SvgProps } from 'react-native-svg';
import { colourOf, type Paint } from '../../drawings/palette';

/** A one-colour icon from its lines on a 24-unit grid. Callers colour it with `color`, `fill` or `stroke`. */
export const lineGlyph = (
  lines: string,
  defaultColor: Paint | `#${string}` = 'black',
  width = 24,
  height = 24,
) =>
  function LineGlyph({ color, fill, stroke, ...props }: SvgProps) {
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none" {...props}>
        <Path
          d={lines}
          stroke={stroke ?? fill ?? color ?? colourOf(defaultColor)}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };
