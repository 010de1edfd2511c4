import { CloudWarningIcon } from 'phosphor-react-native/src/icons/CloudWarning';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';
import { Text } from '../atoms/Text';
import { getHeight, SCREEN_WIDTH } from '../sizing';
import { STNoNetworkAnimation } from '../stock/frame/STNoNetworkAnimation';

/** Says that the phone is offline, or else that a server doesn't answer, and offers to try again where that can help. */
export const STErrorNetworkTemplate = ({ onRetry }: { onRetry?: () => void }) => {
  const { t } = useTranslation();
  const isOffline = useAppSelector((state) => state.appSetting.isConnected !== true);
  return (
    <Box flex={1} padding={24} justifyContent="center" backgroundColor={themeColors.background700}>
      <Box alignItems="center">
        {isOffline ? (
          <STNoNetworkAnimation size={Math.min(SCREEN_WIDTH, getHeight(40))} />
        ) : (
          <Box marginBottom={24}>
            <CloudWarningIcon size={72} color={themeColors.primary100} />
          </Box>
        )}
      </Box>
      <Text bold size={24} lineHeight={32} textAlign="center">
        {t(isOffline ? 'stock.error_network.loss_network' : 'stock.error_network.no_answer')}
      </Text>
      <Text textAlign="center" marginTop={8} marginBottom={24} color={themeColors.text60}>
        {t(
          isOffline
            ? 'stock.error_network.loss_network_description'
            : 'stock.error_network.no_answer_description',
        )}
      </Text>
      {onRetry && (
        <Button
          testID="try-again-when-no-network"
          label={t('stock.error_network.retry_cta_label')}
          onPress={onRetry}
        />
      )}
    </Box>
  );
};
