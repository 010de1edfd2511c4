import { WifiSlashIcon } from 'phosphor-react-native/src/icons/WifiSlash';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';
import { Text } from '../atoms/Text';

/** Says that the phone is offline, and offers to try again where that can help. */
export const STErrorNetworkTemplate = ({ onRetry }: { onRetry?: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box flex={1} padding={24} justifyContent="center" backgroundColor={themeColors.background700}>
      <Box alignItems="center" marginBottom={24}>
        <WifiSlashIcon size={72} color={themeColors.primary100} />
      </Box>
      <Text bold size={18} lineHeight={26} textAlign="center">
        {t('stock.error_network.loss_network')}
      </Text>
      <Text textAlign="center" marginTop={8} marginBottom={24} color={themeColors.text80}>
        {t('stock.error_network.loss_network_description')}
      </Text>
      {onRetry && (
        <Button
          accessibilityLabel="retry"
          label={t('stock.error_network.retry_cta_label')}
          onPress={onRetry}
        />
      )}
    </Box>
  );
};
