import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Text } from '@/libs/ui';

/** Says beside a total what it leaves out, as the partner has not answered. */
export const LeftOut = ({ partners }: { partners?: 'funds' | 'savings' | 'both' }) => {
  const { t } = useTranslation();
  if (!partners) return null;
  return (
    <Text size={12} lineHeight={18} marginTop={4} color={themeColors.text100}>
      {t(`home.without.${partners}`)}
    </Text>
  );
};
