import type { AdsBanner } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, getWidth, Image, SCREEN_PADDING_HORIZONTAL, Text, TouchArea, WButton } from '@/libs/ui';

export const BANNER_GAP = 16;
/** Narrow enough for the next card to peek in. */
const BANNER_WIDTH = getWidth(100) - 2 * SCREEN_PADDING_HORIZONTAL - BANNER_GAP;
const PICTURE_HEIGHT = (BANNER_WIDTH * 120) / 300;

/** The card of an advertising campaign. */
export const BannerItem = ({ banner, onPress }: { banner: AdsBanner; onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      testID={`press-banner-${banner.campaign_id}`}
      accessibilityRole="none"
      width={BANNER_WIDTH}
      onPress={onPress}
    >
      <Image
        source={{ uri: banner.image }}
        width={BANNER_WIDTH}
        height={PICTURE_HEIGHT}
        borderRadius={16}
        backgroundColor={themeColors.primary10}
      />
      <Box flexDirection="row" alignItems="center" marginTop={12}>
        <Box flex={1} marginRight={12}>
          <Text semiBold numberOfLines={1}>
            {banner.title}
          </Text>
          <Text size={12} lineHeight={18} numberOfLines={2} color={themeColors.text60}>
            {banner.description}
          </Text>
        </Box>
        <WButton
          variation="secondary"
          label={banner.banner_cta?.label || t('common.detail')}
          onPress={onPress}
        />
      </Box>
    </TouchArea>
  );
};
