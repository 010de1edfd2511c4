import { useState, type ReactNode } from 'react';
import { STHalfLeftDownArrow } from '@/assets/icons/STHalfLeftDownArrow';
import { STHalfRightDownArrow } from '@/assets/icons/STHalfRightDownArrow';
import { STSolidDownArrow } from '@/assets/icons/STSolidDownArrow';
import { STSolidUpArrow } from '@/assets/icons/STSolidUpArrow';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, STText } from '@/libs/ui';

export interface STValuationBarProps {
  code: string;
  value?: number;
  averageValue?: number;
  /** The range of the industry. */
  minValue?: number;
  maxValue?: number;
}

const HEIGHT = 80;
const BAR = 16;
const BAR_TOP = (HEIGHT - BAR) / 2;
/** Roughly, of a letter in a label. */
const LETTER = 8;

interface MarkerProps {
  share: number;
  width: number;
  label: string;
  /** Above the bar, or below it. */
  isAbove?: boolean;
  arrow: ReactNode;
}

/** A line across the bar with its arrow and label, which stays within the bar's sides. */
const Marker = ({ share, width, label, isAbove, arrow }: MarkerProps) => {
  const x = share * width;
  const labelWidth = label.length * LETTER;
  const left = Math.min(Math.max(x - labelWidth / 2, 0), Math.max(width - labelWidth, 0));
  const align = left === 0 ? 'left' : left + labelWidth >= width ? 'right' : 'center';
  return (
    <>
      <Box
        position="absolute"
        left={Math.min(x, width - 1)}
        top={BAR_TOP}
        width={1}
        height={BAR}
        backgroundColor={themeColors.text100}
      />
      <Box position="absolute" left={x - 5.5} {...(isAbove ? { top: BAR_TOP - 9 } : { bottom: BAR_TOP - 9 })}>
        {arrow}
      </Box>
      <Box position="absolute" left={left} width={labelWidth} {...(isAbove ? { top: 0 } : { bottom: 0 })}>
        <STText semiBold textAlign={align} numberOfLines={1}>
          {label}
        </STText>
      </Box>
    </>
  );
};

const downArrow = (share: number) => {
  if (share === 0) {
    return (
      <Box width={11} alignItems="flex-end">
        <STHalfRightDownArrow />
      </Box>
    );
  }
  return share === 1 ? <STHalfLeftDownArrow /> : <STSolidDownArrow />;
};

/** Where a stock's ratio stands between the lowest and the highest of its industry, and where the average does. */
export const STValuationBar = (props: STValuationBarProps) => {
  const { code, value = 0, averageValue = 0, minValue = 0, maxValue = 0 } = props;
  const { t } = useTranslation();
  const [width, setWidth] = useState(0);
  const shareOf = (ratio: number) =>
    maxValue > minValue ? Math.min(Math.max((ratio - minValue) / (maxValue - minValue), 0), 1) : 0.5;
  const write = (ratio: number) => formatNumber(ratio, { decimalCount: 1 });
  return (
    <Box height={HEIGHT} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Box
        position="absolute"
        top={BAR_TOP}
        width="100%"
        height={BAR}
        borderRadius={2}
        backgroundColor={themeColors.primary30}
      />
      {width ? (
        <>
          <Marker
            isAbove
            share={shareOf(value)}
            width={width}
            label={`${code}: ${write(value)}`}
            arrow={downArrow(shareOf(value))}
          />
          <Marker
            share={shareOf(averageValue)}
            width={width}
            label={t('stock.stock_detail.stock_valuation_section.industry_average_value', {
              value: write(averageValue),
            })}
            arrow={<STSolidUpArrow />}
          />
        </>
      ) : null}
    </Box>
  );
};
