import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Center, shadowSmall, Text, WButton } from '@/libs/ui';

interface UnknownAmountsProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** Stands in the place of the products until it is known what is in them. */
export const UnknownAmounts = ({ isLoading, onRetry }: UnknownAmountsProps) => {
  const { t } = useTranslation();
  return (
    <Center
      minHeight={136}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.cardBackground}
      {...shadowSmall}
    >
      {isLoading ? (
        <ActivityIndicator color={themeColors.primary100} />
      ) : (
        <>
          <Text textAlign="center">{t('sa_home.holdings_unknown')}</Text>
          <WButton variation="secondary" marginTop={12} label={t('common.retry')} onPress={onRetry} />
        </>
      )}
    </Center>
  );
};
