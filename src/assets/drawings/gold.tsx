import { useId, type ReactNode } from 'react';
import {
  Circle,
  ClipPath,
  Defs,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  type PathProps,
} from 'react-native-svg';

interface Span {
  /** Where the gold begins and ends, in the drawing's own units. */
  top: number;
  bottom: number;
}

const Gold = ({ id, top, bottom }: Span & { id: string }) => (
  <Defs>
    <LinearGradient id={id} x1={0} y1={top} x2={0} y2={bottom} gradientUnits="userSpaceOnUse">
      <Stop offset={0} stopColor="#BA9360" />
      <Stop offset={0.469} stopColor="#F4D6B2" />
      <Stop offset={1} stopColor="#BA9360" />
    </LinearGradient>
  </Defs>
);

/** What is drawn with the premium look's gold: `children` takes the paint. */
export const Gilded = ({ top, bottom, children }: Span & { children: (paint: string) => ReactNode }) => {
  const id = useId();
  return (
    <>
      <Gold id={id} top={top} bottom={bottom} />
      {children(`url(#${id})`)}
    </>
  );
};

export const GoldPath = ({ top, bottom, ...path }: Span & PathProps) => (
  <Gilded top={top} bottom={bottom}>
    {(paint) => <Path {...path} fill={paint} />}
  </Gilded>
);

/** The gold ring of the premium icons; `middle` is the height of its centre. */
export const GoldRing = ({ middle = 20 }: { middle?: number }) => (
  <Gilded top={middle - 20} bottom={middle + 20}>
    {(paint) => <Circle cx={20} cy={middle} r={19.5} stroke={paint} fill="none" />}
  </Gilded>
);

/** Shows only what lies in the square of 40 by 40. */
export const InSquare = ({ children }: { children: ReactNode }) => {
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Rect width={40} height={40} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
};
