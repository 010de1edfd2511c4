import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { colorSet, defaultTheme } from '@/core/theme';
import { Box } from '../atoms/Box';
import { underWhite } from '../atoms/legible';
import { Text } from '../atoms/Text';

const { primary10, primary100 } = defaultTheme;
const { green10, green100, red10, red100 } = colorSet;
const { warning10, warning, yellow100, mono100, transparent, white } = colorSet;

// A badge keeps the default look's colours in the premium look too. Yellow and white letters would vanish
// on white and on yellow.
const COLORS = {
  default: {
    green: [green10, green100],
    red: [red10, red100],
    blue: [primary10, primary100],
    yellow: [warning10, warning],
  },
  ghost: {
    green: [transparent, green100],
    red: [transparent, red100],
    blue: [transparent, primary100],
    yellow: [transparent, warning],
  },
  solid: {
    green: [underWhite(green100), white],
    red: [red100, white],
    blue: [primary100, white],
    yellow: [yellow100, mono100],
  },
} as const;

export interface BadgeProps {
  variant?: keyof typeof COLORS;
  scheme?: keyof (typeof COLORS)['default'];
  content: string;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
}

export const Badge = (props: BadgeProps) => {
  const { variant = 'default', scheme = 'green', content, containerStyle, contentStyle } = props;
  const colors = COLORS[variant]?.[scheme];
  if (!colors) return null;
  const [background, text] = colors;
  const isGhost = variant === 'ghost';
  return (
    <Box
      borderRadius={24}
      backgroundColor={background}
      paddingHorizontal={isGhost ? 0 : 8}
      paddingVertical={isGhost ? 0 : 4}
      style={containerStyle}
    >
      <Text semiBold size={12} lineHeight={16} color={text} style={contentStyle}>
        {content}
      </Text>
    </Box>
  );
};
