import type { ReactNode } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';

/** A drawing in its own colours, `width` by `height` units large, that scales to the size it is given.
 * `drawing` is a function because the colours follow the look. */
export const picture = (width: number, height: number, drawing: () => ReactNode) =>
  function Picture(props: SvgProps) {
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none" {...props}>
        {drawing()}
      </Svg>
    );
  };
