import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Card, Text } from '@/libs/ui';

/** What a new contract earns on top right now. */
export const PromotionAnnouncement = () => {
  const { t } = useTranslation();
  const promotion = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.promotion);
  if (!promotion?.enabled || !promotion.rate) return null;
  return (
    <Box marginBottom={12}>
      <Card variant="flat" flexDirection="row" alignItems="center" gap={12} testID="promotion_card">
        <GiftIcon size={24} weight="fill" color={themeColors.primary100} />
        <Box flex={1}>
          <Text bold>
            {t('sc_lending_home_screen.products.promotion.title', { rate: Math.round(promotion.rate * 100) })}
          </Text>
          <Text color={themeColors.text70}>{t('sc_lending_home_screen.products.promotion.description')}</Text>
        </Box>
      </Card>
    </Box>
  );
};
