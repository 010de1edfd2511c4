import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fromCDN } from '@/core/utils';
import { Box, Image, SCREEN_PADDING_HORIZONTAL, Text, TouchArea, WTag } from '@/libs/ui';
import { openGifts } from '../../logic/openGifts';

const PICTURE = fromCDN('static/mavelo-apps-v2//home/gifting/gift-card.png');

interface GiftCreateFlowEntryPointProps {
  testIDScreen: string;
  style?: StyleProp<ViewStyle>;
}

/** The way to gifts for customers whose home has no tile for them. */
export const GiftCreateFlowEntryPoint = ({ testIDScreen, style }: GiftCreateFlowEntryPointProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const isOffered = useAppSelector(({ gift }) => gift.giftProductEnableFlag);
  if (!isOffered) return null;
  const open = () => {
    logEvent('gift_tap_entry_card');
    openGifts();
  };
  return (
    <TouchArea
      testID={`${testIDScreen}.gift_entry.touch_area`}
      accessibilityLabel="gift_entry"
      flexDirection="row"
      alignItems="center"
      gap={12}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      style={style}
      onPress={open}
    >
      <Box flex={1} alignItems="flex-start" gap={8}>
        <WTag label={t('gift_create_entry_point.gifting')} style={{ alignSelf: 'flex-start' }} />
        <Text bold size={16} lineHeight={24}>
          {t('gift_create_entry_point.gift_for_your_lover')}
        </Text>
      </Box>
      <Image source={{ uri: PICTURE }} width={72} height={72} resizeMode="contain" />
    </TouchArea>
  );
};
