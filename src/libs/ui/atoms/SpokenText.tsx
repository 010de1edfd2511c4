import { Text, type TextProps } from './Text';
import { Unseen } from './Unseen';

interface SpokenTextProps extends TextProps {
  /** What readers hear in its place, if that isn't the text itself. */
  spoken?: string;
}

/** A text whose look may tell more than its letters. */
export const SpokenText = ({ spoken, ...text }: SpokenTextProps) => (
  <>
    {spoken ? <Unseen>{spoken}</Unseen> : null}
    <Text {...text} aria-hidden={spoken ? true : undefined} />
  </>
);
