import { ChatColor } from '@/assets/icons/ChatColor';
import { GiftColor } from '@/assets/icons/GiftColor';
import { PhoneColor } from '@/assets/icons/PhoneColor';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Image, RichText, SCREEN_PADDING_HORIZONTAL, ScrollView, Text, WSubmitButton } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { PictureHeader } from '../../components/assistant/PictureHeader';
import { Points } from '../../components/assistant/Points';

const ID = 'zalo_intro_screen';
const GUIDE = 'static/mavelo-apps-v2/ai/zalo_oa_guiding.png';

const POINTS = [
  { Icon: PhoneColor, text: 'zalo_intro_screen.description_1' },
  { Icon: ChatColor, text: 'zalo_intro_screen.description_2' },
  { Icon: GiftColor, text: 'zalo_intro_screen.description_3' },
] as const;

/** Presents our account in the chat app. */
export const ZaloIntroScreen = () => {
  const { t } = useTranslation();
  const { data } = useQueryDocument<{ zalo_widget: { oa_url?: string } }>(DocumentPath.configs_ai_chat);
  const account = data.zalo_widget?.oa_url;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <PictureHeader picture="zalo_oa_intro_bg_2.png" testIDScreen={ID} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
      >
        <Text bold size={20} lineHeight={28}>
          {t('zalo_intro_screen.title')}
        </Text>
        <Text marginTop={4} marginBottom={16} color={themeColors.text70}>
          {t('zalo_intro_screen.description')}
        </Text>
        <Points isRuled points={POINTS} />
        <Text bold size={16} lineHeight={24} marginTop={24} marginBottom={12}>
          {t('zalo_intro_screen.guide')}
        </Text>
        <Box padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
          <Image source={{ uri: fromCDN(GUIDE) }} width="100%" height={100} resizeMode="contain" />
          <RichText text="zalo_intro_screen.guiding" marginTop={12} textAlign="center" />
        </Box>
      </ScrollView>
      <WSubmitButton
        separateLine
        label={t('zalo_intro_screen.follow_zalo_oa')}
        accessibilityLabel="follow_zalo_oa"
        onPress={() => (account ? void openUrl(account) : undefined)}
        testIDScreen={ID}
      />
    </Box>
  );
};
