// One look for the cards of savings products.
import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea, type TouchAreaProps } from '../../atoms/TouchArea';
import { shadowSmall } from '../../constants/layout';

export const CardContainer = ({ children, ...area }: TouchAreaProps) => (
  <TouchArea accessibilityLabel="press-saving-card" activeOpacity={0.9} {...area}>
    <Box
      paddingHorizontal={16}
      paddingVertical={12}
      marginBottom={16}
      borderRadius={12}
      backgroundColor={themeColors.wFSCardContainerBackground}
      {...shadowSmall}
    >
      {children}
    </Box>
  </TouchArea>
);

/** A picture on the left, a tag on the right. */
export const CardHeader = ({ children, text }: { children?: ReactNode; text?: ReactNode }) => (
  <Box flexDirection="row" justifyContent="space-between" alignItems="center">
    {children}
    <Box
      paddingHorizontal={8}
      paddingVertical={4}
      borderRadius={8}
      marginLeft={12}
      flexShrink={1}
      backgroundColor={themeColors.primary5}
    >
      {typeof text === 'string' ? (
        <Text bold color={themeColors.primary100}>
          {text}
        </Text>
      ) : (
        text
      )}
    </Box>
  </Box>
);

export const CardDescription = ({ value }: { value: string }) => (
  <Box flexDirection="row" marginTop={4} marginRight={16}>
    <Text marginLeft={8} marginRight={8}>
      •
    </Text>
    <Text flexShrink={1}>{value}</Text>
  </Box>
);
