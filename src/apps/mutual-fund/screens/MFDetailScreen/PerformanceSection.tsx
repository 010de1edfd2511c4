import { inUnitPrice } from '@/core/funds';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatNumber } from '@/core/utils';
import { CollapsibleSection, HStack, Text } from '@/libs/ui';
import type { FundPage } from '../../api/funds';
import { growthOver, RANGES } from '../../logic/growth';

const TextRow = ({ left, right }: { left: string; right: string }) => (
  <HStack paddingVertical={10} borderBottomWidth={1} borderColor={themeColors.breakLine}>
    <Text color={themeColors.text70}>{left}</Text>
    <Text bold>{right}</Text>
  </HStack>
);

/** The price, and the growth over every range. */
export const PerformanceSection = ({ mf }: { mf: FundPage }) => {
  const { t } = useTranslation();
  const { unit_price, date } = mf.latest_unit_price ?? {};
  const growthText = (rate: number | undefined) =>
    rate === undefined ? '---' : `${formatNumber(rate * 100, { showSign: 'always', decimalCount: 1 })}%`;
  return (
    <CollapsibleSection
      defaultOpen
      title={t('mf_detail.performance_section_title')}
      accessibilityLabel="result_page"
    >
      <Text size={12} lineHeight={18} color={themeColors.text60}>
        {t('mf_detail.price_updated_at', { date: formatDayInVietnam(date) || '--' })}
      </Text>
      <TextRow left={t('mf_detail.nav_price')} right={inUnitPrice(unit_price)} />
      {RANGES.map((months) => (
        <TextRow
          key={months}
          left={
            months >= 12
              ? t('mf_detail.compare_year', { count: months / 12 })
              : t('mf_detail.compare_month', { count: months })
          }
          right={growthText(growthOver(mf, months))}
        />
      ))}
    </CollapsibleSection>
  );
};
