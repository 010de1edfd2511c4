import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Caption, RichText, Text } from '@/libs/ui';

interface Column {
  label: string;
  value: ReactNode;
  color?: string;
  /** Somebody's name: a long one gives way to what stands beside it. */
  isName?: boolean;
}

/** Labels over their values, side by side; the last one stands at the right edge. */
export const Columns = ({ columns }: { columns: readonly Column[] }) => (
  <Box flexDirection="row" gap={8}>
    {columns.map(({ label, value, color = themeColors.text100, isName }, index) => (
      <Box
        key={label}
        flexGrow={1}
        // A count keeps its room; an amount may be drawn smaller.
        flexShrink={typeof value === 'string' ? (isName ? 1000 : 1) : 0}
        alignItems={index > 0 && index === columns.length - 1 ? 'flex-end' : 'flex-start'}
      >
        <Caption numberOfLines={1}>{label}</Caption>
        {typeof value === 'string' ? (
          <Text bold color={color} numberOfLines={1} adjustsFontSizeToFit>
            {value}
          </Text>
        ) : (
          value
        )}
      </Box>
    ))}
  </Box>
);

/** A value with its own bold part. */
export const Counted = ({ text, count }: { text: string; count?: number | null }) => (
  <RichText text={text} values={{ num_of_shares: count ?? '--' }} numberOfLines={1} />
);
