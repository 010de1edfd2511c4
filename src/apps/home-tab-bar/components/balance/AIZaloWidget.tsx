import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Image, Text, TouchArea, WButton, WPlaceholder, type BoxProps } from '@/libs/ui';

interface AIChat {
  zalo_widget: { enabled?: boolean; banner_url?: string };
}

/** With the title in one line. */
const USUAL_HEIGHT = 192;

const openIntroduction = () => navigate('ZaloIntroScreen');

/** Presents our account in the chat app, while the configuration wants it. */
export const AIZaloWidget = (layout: Pick<BoxProps, 'marginTop' | 'marginBottom' | 'marginHorizontal'>) => {
  const { t } = useTranslation();
  const { data, isAwaited } = useQueryDocument<AIChat>(DocumentPath.configs_ai_chat);
  // What stands below would be pushed away under the finger.
  if (isAwaited)
    return (
      <Box {...layout}>
        <WPlaceholder height={USUAL_HEIGHT} radius={16} />
      </Box>
    );
  if (!data.zalo_widget?.enabled) return null;
  return (
    <TouchArea
      accessibilityRole="none"
      accessibilityLabel="zalo-widget"
      borderRadius={16}
      overflow="hidden"
      backgroundColor={themeColors.surfacePrimary}
      onPress={openIntroduction}
      {...layout}
    >
      <Image source={{ uri: fromCDN(data.zalo_widget.banner_url) }} width="100%" height={120} />
      <Box flexDirection="row" alignItems="center" padding={16}>
        <Box flex={1} marginRight={12}>
          <Text bold numberOfLines={2}>
            {t('zalo_oa_widget.title')}
          </Text>
          <Text size={12} lineHeight={18} numberOfLines={2} color={themeColors.text60}>
            {t('zalo_oa_widget.description')}
          </Text>
        </Box>
        <WButton
          label={t('zalo_oa_widget.cta')}
          accessibilityLabel="zalo-widget-cta"
          onPress={openIntroduction}
        />
      </Box>
    </TouchArea>
  );
};
