import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, SCREEN_PADDING_HORIZONTAL } from '@/libs/ui';
import type { ProductLine } from '../../logic/productLines';
import { ProductBalanceCard } from './ProductBalanceCard';

interface ProductLinesProps {
  lines: ProductLine[];
  /** How many insurance policies are active. */
  policies: number;
  testIDScreen: string;
}

export const ProductLines = ({ lines, policies, testIDScreen }: ProductLinesProps) => {
  const { t } = useTranslation();
  const hideBalance = useAppSelector((state) => state.appSetting.isHideBalance);
  return (
    <Box gap={12} marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
      {lines.map(({ type, title, icon, amount, disabled }) => (
        <ProductBalanceCard
          key={type}
          type={type}
          icon={icon}
          title={t(title)}
          subtitle={type === 'is' ? t('portfolio.policies', { total: policies }) : amount}
          hideBalance={hideBalance}
          disabled={disabled}
          testIDScreen={testIDScreen}
        />
      ))}
    </Box>
  );
};
