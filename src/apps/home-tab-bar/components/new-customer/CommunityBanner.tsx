import { StyleSheet } from 'react-native';
import { CommunityBackground } from '@/assets/images/CommunityBackground';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openFacebook } from '@/core/utils';
import { Box, getWidth, SCREEN_PADDING_HORIZONTAL, Text, WButton } from '@/libs/ui';

const WIDTH = getWidth(100) - 2 * SCREEN_PADDING_HORIZONTAL;

/** Invites to the community of our customers. */
export const CommunityBanner = () => {
  const { t } = useTranslation();
  return (
    <Box
      width={WIDTH}
      height={WIDTH / 2}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      padding={20}
      justifyContent="center"
      alignItems="flex-start"
      borderRadius={16}
      overflow="hidden"
    >
      <CommunityBackground
        width={WIDTH}
        height={WIDTH / 2}
        preserveAspectRatio="xMidYMid slice"
        style={StyleSheet.absoluteFill}
      />
      <Text bold size={18} lineHeight={26}>
        {t('home.mavelo_community')}
      </Text>
      <Text color={themeColors.text60} marginBottom={12} style={{ maxWidth: WIDTH * 0.55 }}>
        {t('home.mavelo_community_description')}
      </Text>
      <WButton
        label={t('home.mavelo_community_cta')}
        onPress={openFacebook}
        testID="home_screen.community.touch_area"
      />
    </Box>
  );
};
