import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

export interface DialogCardProps extends BoxProps {
  title?: string;
  /** A text, or what is drawn in its place. */
  content?: ReactNode;
  titleTestID?: string;
  /** What the customer can do about it. */
  children?: ReactNode;
}

/** The card of a short question or notice. */
export const DialogCard = ({ title, content, titleTestID, children, ...card }: DialogCardProps) => (
  <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground} {...card}>
    <Text bold size={18} lineHeight={26} textAlign="center" testID={titleTestID}>
      {title}
    </Text>
    <Box marginTop={12} marginBottom={24}>
      {typeof content === 'string' ? (
        <Text textAlign="center" color={themeColors.text80}>
          {content}
        </Text>
      ) : (
        content
      )}
    </Box>
    {children}
  </Box>
);
