import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { useAnnounced } from '../atoms/useAnnounced';
import { Modal } from '../molecules/Modal';

export interface LoadingProps {
  loading: boolean;
  /** Covers the parent instead of the whole app. */
  useAsViewLayer?: boolean;
  /** Of the spinner. */
  color?: string;
  /** What the customer waits for, where that takes long. It covers the whole app. */
  message?: string;
  testIDScreen?: string;
}

export const Loading = ({
  loading,
  useAsViewLayer,
  color = themeColors.white,
  message,
  testIDScreen = '',
}: LoadingProps) => {
  const testID = `${testIDScreen}.loading_modal.modal`;
  const { t } = useTranslation();
  const spoken = message ?? t('common.loading');
  useAnnounced(loading ? spoken : undefined);
  const indicator = (
    <ActivityIndicator
      {...generateTestProps(`${testIDScreen}.loading_indicator.activity_indicator`, spoken)}
      color={message ? themeColors.primary100 : color}
    />
  );

  if (!useAsViewLayer) {
    return (
      <Modal isVisible={loading} animationIn="fadeIn" animationOut="fadeOut" testID={testID}>
        {message ? (
          <Box gap={16} padding={24} borderRadius={16} backgroundColor={themeColors.background700}>
            {indicator}
            <Text textAlign="center">{message}</Text>
          </Box>
        ) : (
          indicator
        )}
      </Modal>
    );
  }
  if (!loading) return null;
  return (
    <Box
      {...generateTestProps(testID)}
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      zIndex={1000}
      opacity={0.5}
      backgroundColor={themeColors.black}
      justifyContent="center"
      alignItems="center"
    >
      {indicator}
    </Box>
  );
};
