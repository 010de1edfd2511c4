import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { palette } from '../../drawings/palette';

/** An icon that runs from blue to light blue, from its outline on a 256-unit grid. */
export const gradientGlyph = (outline: string) =>
  function GradientGlyph(props: SvgProps) {
    const id = useId();
    return (
      <Svg width={24} height={24} viewBox="0 0 256 256" {...props}>
        <Defs>
          <LinearGradient id={id} x1={0} y1={256} x2={256} y2={0} gradientUnits="userSpaceOnUse">
            <Stop offset={0} stopColor={palette.blue} />
            <Stop offset={1} stopColor="#6BB8FF" />
          </LinearGradient>
        </Defs>
        <Path d={outline} fill={`url(#${id})`} />
      </Svg>
    );
  };
