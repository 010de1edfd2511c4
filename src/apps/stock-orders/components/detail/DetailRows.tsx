import { themeColors } from '@/core/theme';
import { Box, STRowLabel, STTooltipLayout, useKeptClear } from '@/libs/ui';
import { useState } from 'react';
import type { OrderDetailRow } from '../../logic/orderDetail';

/** Everything about an order, a fact a row. The last one says until when it can be cancelled. */
export const DetailRows = ({ rows }: { rows: readonly OrderDetailRow[] }) => {
  const [explained, setExplained] = useState<OrderDetailRow['tooltip']>();
  const deadline = useKeptClear();
  return (
    <Box paddingHorizontal={16} paddingVertical={4} borderRadius={16} backgroundColor={themeColors.primary5}>
      {rows.map(({ label, value, tooltip }, index) => (
        <Box key={label} ref={index === rows.length - 1 ? deadline : undefined}>
          <STRowLabel
            label={label}
            value={value}
            paddingVertical={10}
            isTooltip={!!tooltip}
            openTooltip={() => setExplained(tooltip)}
          />
        </Box>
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
