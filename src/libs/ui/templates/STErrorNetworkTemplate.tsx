import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';
import { Text } from '../atoms/Text';
import { getHeight, SCREEN_WIDTH } from '../sizing';
import { STNoNetworkAnimation } from '../stock/frame/STNoNetworkAnimation';

/** Says that the phone is offline, and offers to try again where that can help. */
export const STErrorNetworkTemplate = ({ onRetry }: { onRetry?: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box flex={1} padding={24} justifyContent="center" backgroundColor={themeColors.background700}>
      <Box alignItems="center">
        <STNoNetworkAnimation size={Math.min(SCREEN_WIDTH, getHeight(40))} />
      </Box>
      <Text bold size={24} lineHeight={32} textAlign="center">
        {t('stock.error_network.loss_network')}
      </Text>
      <Text textAlign="center" marginTop={8} marginBottom={24} color={themeColors.text60}>
        {t('stock.error_network.loss_network_description')}
      </Text>
      {onRetry && (
        <Button
          accessibilityLabel="try-again-when-no-network"
          label={t('stock.error_network.retry_cta_label')}
          onPress={onRetry}
        />
      )}
    </Box>
  );
};
