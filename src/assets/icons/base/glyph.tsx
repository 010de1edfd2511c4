import Svg, { Path, type SvgProps } from 'react-native-svg';

const INK = '#1A1A1A';

/** A one-colour icon from its outline on a 256-unit grid. Callers colour it with `color`, `fill` or `stroke`. */
export const glyph = (outline: string, defaultColor = INK) =>
  function Glyph({ color, fill, stroke, ...props }: SvgProps) {
    return (
      <Svg width={24} height={24} viewBox="0 0 256 256" {...props}>
        <Path d={outline} fill={stroke ?? fill ?? color ?? defaultColor} />
      </Svg>
    );
  };
