import type { ST_STOCK_DETAIL_SECTION } from '@/core/constants/stock';
import { Box, type BoxProps } from '@/libs/ui';

export interface STSectionContainerProps extends Omit<BoxProps, 'onLayout'> {
  name: ST_STOCK_DETAIL_SECTION;
  /** Where the section lies in what scrolls, after each change of it. */
  onLayout: (name: string, layout: { offsetY: number; height: number }) => void;
}

/** The box around a section of a stock's page, which tells where it lies. */
export const STSectionContainer = ({ name, onLayout, ...box }: STSectionContainerProps) => (
  <Box
    {...box}
    onLayout={({ nativeEvent: { layout } }) => onLayout(name, { offsetY: layout.y, height: layout.height })}
  />
);
