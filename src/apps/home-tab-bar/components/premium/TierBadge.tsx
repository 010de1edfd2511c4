import { HomeAvatarPremiumIcon } from '@/assets/icons/HomeAvatarPremiumIcon';
import { SVipPremiumIcon } from '@/assets/icons/SVipPremiumIcon';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { getResizedLink } from '@/core/utils';
import { Box, Image, LinearGradientBorder, Text, TouchArea } from '@/libs/ui';
import { formatHeaderFirstName } from '../../logic/formatHeaderFirstName';

export const BADGE_HEIGHT = 48;
const AVATAR = 37;

const Avatar = () => {
  const avatar = getResizedLink(useAppSelector((state) => state.user?.avatar) ?? '', AVATAR);
  // The server draws a picture for customers who have chosen none.
  if (avatar.endsWith('svg')) return <HomeAvatarPremiumIcon width={AVATAR} height={AVATAR} />;
  return (
    <Box
      width={AVATAR}
      height={AVATAR}
      borderRadius={AVATAR / 2}
      overflow="hidden"
      backgroundColor={themeColors.surfaceSecondary}
    >
      {avatar ? <Image source={{ uri: avatar }} width={AVATAR} height={AVATAR} /> : null}
    </Box>
  );
};

/** Whose card it is, and that the customer is a premium one: the way to what the rank gives. */
export const TierBadge = () => {
  const { t } = useTranslation();
  const firstName = useAppSelector((state) => state.user?.first_name);
  const isShown = useAppSelector(({ userTier }) => userTier.customerTieringEnableFlag);
  return (
    <LinearGradientBorder borderRadius={BADGE_HEIGHT / 2} style={{ width: '85%', height: BADGE_HEIGHT }}>
      <TouchArea
        accessibilityLabel="open-tier"
        // Else the tap's event would carry the customer's name.
        label="open-tier"
        disabled={!isShown}
        testID="tier_badge.touch_area"
        onPress={() => navigate('TierHomeScreen')}
        height={BADGE_HEIGHT - 2}
        flexDirection="row"
        alignItems="center"
        paddingLeft={5}
        paddingRight={8}
        borderRadius={BADGE_HEIGHT / 2}
        backgroundColor={themeColors.background700}
      >
        <Avatar />
        <Box flex={1} marginHorizontal={10}>
          <Text bold lineHeight={20} numberOfLines={1} style={{ textTransform: 'capitalize' }}>
            {formatHeaderFirstName(firstName)}
          </Text>
          <Text size={12} lineHeight={16} color={themeColors.primary100}>
            {t('tier_name.premium')}
          </Text>
        </Box>
        <SVipPremiumIcon />
      </TouchArea>
    </LinearGradientBorder>
  );
};
