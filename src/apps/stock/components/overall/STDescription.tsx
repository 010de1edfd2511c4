import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STHeaderSection, STTextWithReadMore } from '@/libs/ui';

/** What a company does. */
export const STDescription = ({ description }: { description?: string | null }) => {
  const { t } = useTranslation();
  if (!description) return null;
  return (
    <Box gap={12}>
      <STHeaderSection title={t('stock.stock_detail.introduction')} />
      <STTextWithReadMore maxNumberOfLine={4} color={themeColors.text80}>
        {description}
      </STTextWithReadMore>
    </Box>
  );
};
