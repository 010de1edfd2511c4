import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Center, shadowSmall, Text, WButton, WPlaceholderCards } from '@/libs/ui';

interface UnknownAmountsProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** Stands in the place of the products until it is known what is in them. */
export const UnknownAmounts = ({ isLoading, onRetry }: UnknownAmountsProps) => {
  const { t } = useTranslation();
  if (isLoading) return <WPlaceholderCards height={126} count={3} />;
  return (
    <Center
      minHeight={136}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.cardBackground}
      {...shadowSmall}
    >
      <Text textAlign="center">{t('sa_home.holdings_unknown')}</Text>
      <WButton variation="secondary" marginTop={12} label={t('common.retry')} onPress={onRetry} />
    </Center>
  );
};
