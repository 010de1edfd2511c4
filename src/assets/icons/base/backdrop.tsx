import type { ReactNode } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';
import { Backdrop, type Tone } from '../../drawings/Backdrop';

/** A picture that fills the box it stands in, cut at its edges where the box has another shape. */
export const backdrop = (width: number, height: number, tone: Tone, drawing?: () => ReactNode) =>
  function Filling(props: SvgProps) {
    return (
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${width} ${height}`}
        preserveAspectRatio="xMidYMid slice"
        fill="none"
        {...props}
      >
        <Backdrop width={width} height={height} tone={tone} />
        {drawing?.()}
      </Svg>
    );
  };
