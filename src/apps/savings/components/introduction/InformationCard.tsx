import { CardInfoOnboarding } from '@/assets/icons/CardInfoOnboarding';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';
import { CollapsibleCard, type CollapsibleCardProps } from './CollapsibleCard';

const FACTS = ['product_intro.info_1', 'product_intro.info_2'] as const;

/** How saving works. */
export const InformationCard = ({ onCollapse }: CollapsibleCardProps) => {
  const { t } = useTranslation();
  return (
    <CollapsibleCard title={t('product_intro.saving_product_info')} onCollapse={onCollapse}>
      <Box alignItems="center">
        <CardInfoOnboarding />
      </Box>
      {FACTS.map((fact) => (
        <Box key={fact} marginTop={12} padding={12} borderRadius={8} backgroundColor={themeColors.primary10}>
          <Text>{t(fact)}</Text>
        </Box>
      ))}
    </CollapsibleCard>
  );
};
