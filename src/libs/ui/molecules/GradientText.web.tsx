import type { TextStyle } from 'react-native';
import { Text } from '../atoms/Text';
import { useGradient, type GradientTextProps } from './gradientTextProps';

export type { GradientTextProps } from './gradientTextProps';

/** A text filled with a gradient. */
export const GradientText = (props: GradientTextProps) => {
  const { colors, start, end, text } = useGradient(props);
  const angle = Math.atan2(end.y - start.y, end.x - start.x) + Math.PI / 2;
  const filled = {
    backgroundImage: `linear-gradient(${angle}rad, ${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  };
  return <Text {...text} style={filled as TextStyle} />;
};
