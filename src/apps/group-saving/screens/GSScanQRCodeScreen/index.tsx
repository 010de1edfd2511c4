import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoiBackground } from '@/assets/images/RoiBackground';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Box, Button, Center, Loading, Text, MessageText } from '@/libs/ui';
import { QrScanner } from '@/platform/qr-scanner';
import { GSCloseCircle } from '../../components/GSCloseCircle';
import { Gallery } from './Gallery';
import { useScanning } from './useScanning';

const ID = 'gs_scan_qr_code_screen';
const WINDOW = 250;
const VEIL = '#0000004D';

interface ProblemProps {
  problem: NonNullable<ReturnType<typeof useScanning>['problem']>;
  onRetry: () => void;
}

const Problem = ({ problem, onRetry }: ProblemProps) => {
  const { t } = useTranslation();
  return (
    <Center
      width={WINDOW}
      height={WINDOW}
      padding={16}
      gap={16}
      borderRadius={16}
      backgroundColor={themeColors.popupBackground}
    >
      <MessageText bold textAlign="center">
        {problem === 'invalid'
          ? t('gs_scan_qr_code.qrcode_invalid')
          : t('common.unread', { what: t('group_details.group') })}
      </MessageText>
      <Button
        label={t('gs_scan_qr_code.retry')}
        accessibilityLabel="retry-scan-qrcode"
        testIDScreen={ID}
        onPress={onRetry}
      />
    </Center>
  );
};

/** The way into a friend's group by its code. */
export const GSScanQRCodeScreen = () => {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const { scan, scanPhoto, isReading, problem, retry } = useScanning();
  return (
    <Box flex={1} backgroundColor={colorSet.black}>
      {isFocused ? (
        <QrScanner style={StyleSheet.absoluteFill} isActive={!problem && !isReading} onCode={scan} />
      ) : null}
      <Box
        alignItems="center"
        paddingTop={top + 72}
        paddingHorizontal={24}
        paddingBottom={32}
        backgroundColor={VEIL}
      >
        <Text bold textAlign="center" color={colorSet.white}>
          {t('gs_scan_qr_code.move_your_camera')}
        </Text>
      </Box>
      <Box flexDirection="row" height={WINDOW}>
        <Box flex={1} backgroundColor={VEIL} />
        {problem ? (
          <Problem problem={problem} onRetry={retry} />
        ) : (
          <RoiBackground width={WINDOW} height={WINDOW} />
        )}
        <Box flex={1} backgroundColor={VEIL} />
      </Box>
      <Box flex={1} alignItems="center" paddingBottom={bottom} backgroundColor={VEIL}>
        <Gallery onPress={scanPhoto} testIDScreen={ID} />
      </Box>
      <Box position="absolute" top={top + 16} right={16}>
        <GSCloseCircle
          size={36}
          backgroundColor="#FFFFFF40"
          testID={`${ID}.close.touch_area`}
          onPress={goBack}
          color={colorSet.white}
        />
      </Box>
      <Loading loading={isReading} useAsViewLayer testIDScreen={ID} />
    </Box>
  );
};
