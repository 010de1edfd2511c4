import { useId, type ReactNode } from 'react';
import { Circle, ClipPath, Defs, G } from 'react-native-svg';

interface InDiscProps {
  x: number;
  y: number;
  radius: number;
  children: ReactNode;
}

/** Shows only what lies in the disc: shoulders end at its edge. */
export const InDisc = ({ x, y, radius, children }: InDiscProps) => {
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Circle cx={x} cy={y} r={radius} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
};
