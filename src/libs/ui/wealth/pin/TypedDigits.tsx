import { Unseen } from '../../atoms/Unseen';
import { useAnnounced } from '../../atoms/useAnnounced';

export interface TypedDigitsProps {
  typed: number;
  length: number;
}

/** Tells whoever can't see it how much of a code is there, and never the digits. */
export const TypedDigits = ({ typed, length }: TypedDigitsProps) => {
  const progress = `${typed} / ${length}`;
  useAnnounced(typed ? progress : undefined);
  return <Unseen>{progress}</Unseen>;
};
