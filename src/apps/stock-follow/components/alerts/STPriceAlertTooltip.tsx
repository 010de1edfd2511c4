import { useIsFocused } from '@react-navigation/native';
import Animated from 'react-native-reanimated';
import { STPriceAlert } from '@/assets/icons/STPriceAlert';
import { STSparklesIcon } from '@/assets/icons/STSparklesIcon';
import { useVerifyPinCodeScreenListener } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, HStack, STButton, STText, SystemModal, TouchArea } from '@/libs/ui';

export interface Place {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

interface STPriceAlertTooltipProps {
  visible: boolean;
  /** Where the bell stands. */
  measureLayout: Place;
  onClose: () => void;
  onPress: () => void;
}

const RING = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    '20%': { transform: [{ rotate: '18deg' }] },
    '40%': { transform: [{ rotate: '-16deg' }] },
    '60%': { transform: [{ rotate: '12deg' }] },
    '80%': { transform: [{ rotate: '-8deg' }] },
    to: { transform: [{ rotate: '0deg' }] },
  },
  animationDuration: 1400,
  animationDelay: 300,
} as const;

/** Introduces the bell, once. */
export const STPriceAlertTooltip = (props: STPriceAlertTooltipProps) => {
  const { visible, measureLayout, onClose, onPress } = props;
  const { pageX, pageY, width, height } = measureLayout;
  const { t } = useTranslation();
  useVerifyPinCodeScreenListener(onClose);
  // A notification may open another screen meanwhile.
  const isFocused = useIsFocused();
  return (
    <SystemModal
      visible={visible && isFocused}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <TouchArea
        accessibilityLabel="close-tooltip-create-price-alert"
        spokenLabel={t('common.close')}
        position="absolute"
        top={0}
        right={0}
        bottom={0}
        left={0}
        backgroundColor={themeColors.popupBackdrop}
        onPress={onClose}
      />
      <Center
        position="absolute"
        left={pageX}
        top={pageY}
        width={width}
        height={height}
        borderRadius={width / 2}
        backgroundColor={themeColors.popupBackground}
        pointerEvents="none"
      >
        <Animated.View style={RING}>
          <STPriceAlert width={20} height={20} fill={themeColors.primary100} />
        </Animated.View>
      </Center>
      <Box
        position="absolute"
        left={pageX + width / 2 - 8}
        top={pageY + height + 6}
        width={16}
        height={16}
        backgroundColor={themeColors.popupBackground}
        style={{ transform: [{ rotate: '45deg' }] }}
      />
      <Box
        position="absolute"
        left={24}
        right={24}
        top={pageY + height + 12}
        padding={16}
        borderRadius={16}
        backgroundColor={themeColors.popupBackground}
      >
        <HStack justifyContent="flex-start" gap={8}>
          <STText bold size={16} lineHeight={24}>
            {t('stock.stock_price_alert.create_price_alert_tooltip_title')}
          </STText>
          <STSparklesIcon width={20} height={20} fill={themeColors.warning100} />
        </HStack>
        <STText marginTop={4} color={themeColors.text80}>
          {t('stock.stock_price_alert.create_price_alert_tooltip_description')}
        </STText>
        <Box alignSelf="flex-end" marginTop={12}>
          <STButton
            width={120}
            title={t('stock.stock_price_alert.experience_now_label')}
            accessibilityLabel="experience-now-button"
            onPress={onPress}
          />
        </Box>
      </Box>
    </SystemModal>
  );
};
