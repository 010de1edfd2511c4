import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

export interface SellFee {
  from_days?: number | null;
  /** None for the last tier, which is open-ended. */
  to_days?: number | null;
  /** 0.01 is 1%. */
  value?: number | null;
}

export interface WMFFeeTableProps extends BoxProps {
  buy_fee_rate?: number | null;
  sell_fee_rate?: readonly (SellFee | null)[] | null;
  testIDScreen?: string;
}

interface RowProps {
  kind: 'buy' | 'sell';
  title: string;
  rate?: number | null;
  testIDScreen: string;
}

const Row = ({ kind, title, rate, testIDScreen }: RowProps) => {
  const { t } = useTranslation();
  return (
    <Box
      testID={`${testIDScreen}.${kind}_fee_row.box`}
      flexDirection="row"
      justifyContent="space-between"
      marginBottom={20}
    >
      <Text flex={1} marginRight={12} color={themeColors.text70}>
        {title}
      </Text>
      <Text bold testID={`${testIDScreen}.${kind}_fee_rate.text`}>
        {t('mf_detail.fee_rate', {
          rate: typeof rate === 'number' ? formatNumber(rate * 100, { decimalCount: 1 }) : '--',
        })}
      </Text>
    </Box>
  );
};

/** What buying a fund costs, and selling it by how long it was held. */
export const WMFFeeTable = ({ buy_fee_rate, sell_fee_rate, testIDScreen = '', ...box }: WMFFeeTableProps) => {
  const { t } = useTranslation();
  const sellTitle = ({ from_days, to_days }: SellFee) =>
    to_days
      ? t('mf_detail.sell_fee_rate_less', { days: to_days })
      : t('mf_detail.sell_fee_rate_more', { days: from_days ?? 0 });
  return (
    <Box testID={`${testIDScreen}.fee_table_container.box`} {...box}>
      {typeof buy_fee_rate === 'number' ? (
        <Row kind="buy" title={t('mf_detail.buy_fee_rate')} rate={buy_fee_rate} testIDScreen={testIDScreen} />
      ) : null}
      {sell_fee_rate?.map(
        (tier, index) =>
          tier && (
            <Row
              key={index}
              kind="sell"
              title={sellTitle(tier)}
              rate={tier.value}
              testIDScreen={testIDScreen}
            />
          ),
      )}
      <Text color={themeColors.text70} testID={`${testIDScreen}.fee_table_note.text`}>
        {t('mf_detail.fee_table_note')}
      </Text>
    </Box>
  );
};
