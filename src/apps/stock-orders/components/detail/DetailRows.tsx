import { themeColors } from '@/core/theme';
import { Box, STRowLabel, STTooltipLayout } from '@/libs/ui';
import { useState } from 'react';
import type { OrderDetailRow } from '../../logic/orderDetail';

/** Everything about an order, a fact a row. */
export const DetailRows = ({ rows }: { rows: readonly OrderDetailRow[] }) => {
  const [explained, setExplained] = useState<OrderDetailRow['tooltip']>();
  return (
    <Box paddingHorizontal={16} paddingVertical={4} borderRadius={16} backgroundColor={themeColors.primary5}>
      {rows.map(({ label, value, tooltip }) => (
        <STRowLabel
          key={label}
          label={label}
          value={value}
          paddingVertical={10}
          isTooltip={!!tooltip}
          openTooltip={() => setExplained(tooltip)}
        />
      ))}
      <STTooltipLayout
        visible={!!explained}
        title={explained?.title ?? ''}
        description={explained?.description}
        onClose={() => setExplained(undefined)}
      />
    </Box>
  );
};
