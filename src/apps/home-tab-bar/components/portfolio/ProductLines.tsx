import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, SCREEN_PADDING_HORIZONTAL } from '@/libs/ui';
import type { ProductLine } from '../../logic/productLines';
import { ProductBalanceCard } from './ProductBalanceCard';

interface ProductLinesProps {
  lines: ProductLine[];
  /** How many insurance policies are active; nothing until it is known. */
  policies?: number;
  testIDScreen: string;
}

export const ProductLines = ({ lines, policies, testIDScreen }: ProductLinesProps) => {
  const { t } = useTranslation();
  const hideBalance = useAppSelector((state) => state.appSetting.isHideBalance);
  const isLoading = useAppSelector((state) => state.portfolio?.loading_portfolio === true);
  const policyText = policies === undefined ? undefined : t('portfolio.policies', { total: policies });
  return (
    <Box gap={12} marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
      {lines.map(({ type, title, icon, amount, disabled }) => (
        <ProductBalanceCard
          key={type}
          type={type}
          icon={icon}
          title={t(title)}
          subtitle={type === 'is' ? policyText : amount}
          isLoading={isLoading}
          hideBalance={hideBalance}
          disabled={disabled}
          testIDScreen={testIDScreen}
        />
      ))}
    </Box>
  );
};
