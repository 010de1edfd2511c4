import type { ReactNode } from 'react';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';

export interface STRowTextProps {
  label: string;
  value?: ReactNode;
  /** Stands before the value. */
  icon?: ReactNode;
}

/** A name and what it is, each on its half of the row. */
export const STRowText = ({ label, value, icon }: STRowTextProps) => (
  <Box flexDirection="row" width="100%" paddingVertical={12}>
    <Box flex={1}>
      <Text textAlign="left">{label}</Text>
    </Box>
    <Box flex={1} flexDirection="row" justifyContent="flex-end" gap={4}>
      {icon}
      {typeof value === 'string' ? (
        <Text bold textAlign="right" flexShrink={1}>
          {value}
        </Text>
      ) : (
        value
      )}
    </Box>
  </Box>
);
