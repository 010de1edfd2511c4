import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box, STText } from '@/libs/ui';

export interface STDescriptionProps {
  icon: ReactNode;
  content?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text beside its icon; nothing without a text. */
export const STDescription = ({ icon, content, containerStyle }: STDescriptionProps) =>
  content ? (
    <Box flexDirection="row" gap={8} marginTop={12} style={containerStyle}>
      {icon}
      <STText flex={1}>{content}</STText>
    </Box>
  ) : null;
