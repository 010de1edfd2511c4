import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STHeaderSection, STTextWithReadMore } from '@/libs/ui';

/** What a company does: a text, or the key of one. */
export const STDescription = ({ description }: { description?: string | null }) => {
  const { t, tx } = useTranslation();
  if (!description) return null;
  return (
    <Box gap={12}>
      <STHeaderSection title={t('stock.stock_detail.introduction')} />
      <STTextWithReadMore maxNumberOfLine={4} color={themeColors.text80}>
        {tx(description)}
      </STTextWithReadMore>
    </Box>
  );
};
