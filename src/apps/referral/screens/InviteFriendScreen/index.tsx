import { useEffect } from 'react';
import { navigate } from '@/core/navigation';
import { useUserReferralInfo } from '@/core/referrals';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs, fromCDN, useLatest } from '@/core/utils';
import {
  Box,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  SCREEN_WIDTH,
  ScrollView,
  shareText,
  Text,
  TouchArea,
  WLink,
  WSubmitButton,
} from '@/libs/ui';
import { useReferralScheme } from '../../api/scheme';
import { RewardGuideBox } from '../../components/RewardGuideBox';
import { useOwnReferralMessage } from '../../logic/invitation';

const ID = 'invite_friend_screen';
const COVER = 'static/mavelo-apps-v2/referral/referral_cover.png';

/** Customers from before the scheme are known by their phone number, too. */
const useInviteCode = () => {
  const { releaseDate } = useReferralScheme();
  const { phone, created_at } = useAppSelector((state) => state.user) ?? {};
  return dayjs(created_at ?? undefined).isAfter(dayjs(releaseDate)) ? '' : (phone ?? '');
};

const ToHistory = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel="referee-history"
      testID={`${ID}.to_referrer_history.touch_area`}
      onPress={() => navigate('RefereeHistoryScreen')}
    >
      <Text semiBold color={themeColors.white}>
        {t('referral.follow')}
      </Text>
    </TouchArea>
  );
};

/** How inviting works, with the customer's link. */
export const InviteFriendScreen = () => {
  const { t } = useTranslation();
  const { getUserReferralInfo, loading, referralUrl } = useUserReferralInfo();
  const refresh = useLatest(getUserReferralInfo);
  useEffect(() => void refresh.current(), [refresh]);
  const code = useInviteCode();
  const message = useOwnReferralMessage();

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <Box position="absolute" top={0} left={0}>
        <Image
          source={{ uri: fromCDN(COVER) }}
          width={SCREEN_WIDTH}
          height={SCREEN_WIDTH}
          resizeMode="cover"
        />
      </Box>
      <NavigationBar
        transparent
        color={themeColors.white}
        title={t('side_menu.invite')}
        centerTitle={false}
        right={<ToHistory />}
        testIDScreen={ID}
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box
          marginTop={SCREEN_WIDTH * 0.55}
          padding={SCREEN_PADDING_HORIZONTAL}
          borderTopLeftRadius={24}
          borderTopRightRadius={24}
          backgroundColor={themeColors.background700}
        >
          <Text bold size={20} lineHeight={28} textAlign="center">
            {t('invite_friend.title')}
          </Text>
          <Text textAlign="center" marginTop={8} marginBottom={24} color={themeColors.text70}>
            {t('invite_friend.description')}
          </Text>
          <RewardGuideBox
            testIDScreen={ID}
            link={referralUrl}
            isLoading={loading && !referralUrl}
            code={code}
          />
          <WLink
            alignSelf="center"
            marginTop={24}
            label={t('referral.details_of_terms')}
            accessibilityLabel="view-details-of-terms"
            testID={`${ID}.view_term_detail.touch_area`}
            onPress={() => navigate('PolicyScreen')}
          />
        </Box>
      </ScrollView>
      <WSubmitButton
        label={t('side_menu.invite')}
        accessibilityLabel="invite-friend"
        testIDScreen={ID}
        onPress={() => void shareText({ message })}
      />
    </Box>
  );
};
