import type { TextProps } from '../../atoms/Text';
import { Caption } from './Caption';

/** Stands over a group of choices or facts: the ways of paying, above all. */
export const GroupTitle = (props: TextProps) => (
  <Caption role="heading" bold textTransform="uppercase" {...props} />
);
