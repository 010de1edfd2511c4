import type { TextStyle } from 'react-native';
import { Text } from '../atoms/Text';
import { GRADIENT, type GradientTextProps } from './gradientTextProps';

export type { GradientTextProps } from './gradientTextProps';

/** A text filled with a gradient. */
export const GradientText = ({
  colors = GRADIENT.colors,
  start = GRADIENT.start,
  end = GRADIENT.end,
  ...others
}: GradientTextProps) => {
  const angle = Math.atan2(end.y - start.y, end.x - start.x) + Math.PI / 2;
  const filled = {
    backgroundImage: `linear-gradient(${angle}rad, ${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  };
  return <Text {...others} style={filled as TextStyle} />;
};
