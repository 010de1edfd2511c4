import { Platform } from 'react-native';
import { INVEST_GUIDE_URL } from '@/core/constants';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber, normalizeDate } from '@/core/utils';
import { Box, Button, SCREEN_PADDING_HORIZONTAL, shareText, Text, TouchArea, WFriendAvatar } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import type { Referral } from '../../api/referees';
import { paidRewardOf, statusViewOf } from '../../logic/referrals';

interface FriendItemProps {
  data?: Referral;
  /** Friends who have not invested can be reminded. */
  hasCTA?: boolean;
}

const Reward = ({ data }: { data: Referral }) => {
  const { t } = useTranslation();
  const amount = paidRewardOf(data);
  const date = formatDate(normalizeDate(data[statusViewOf(data).date]));
  return (
    <Box alignItems="flex-end">
      <Text bold numberOfLines={1} color={amount ? themeColors.positive100 : themeColors.text80}>
        {amount > 0 ? formatNumber(amount, { showCurrency: true, showSign: 'only-positive' }) : '--'}
      </Text>
      <Text size={12} lineHeight={18} numberOfLines={1} color={themeColors.text60}>
        {data.status === 'PENDING' ? t('referral_reward_status.receive_date', { date }) : date}
      </Text>
    </Box>
  );
};

const Remind = ({ phone, email }: NonNullable<Referral['refereeInfo']>) => {
  const { t } = useTranslation();
  const remind = async () => {
    const dial = Platform.OS === 'ios' ? 'tel://' : 'tel:';
    if (await openUrl(phone ? `${dial}${phone}` : `mailto:${email ?? ''}`)) return;
    await shareText({ title: t('referral.remind_message'), message: INVEST_GUIDE_URL });
  };
  return (
    <Button
      variation="secondary"
      minHeight={36}
      paddingHorizontal={24}
      label={t('referral.remind')}
      accessibilityLabel="remind"
      testIDScreen="referee_history_screen"
      onPress={remind}
    />
  );
};

/** One friend with the state of the reward. */
export const FriendItem = ({ data, hasCTA = true }: FriendItemProps) => {
  const { t } = useTranslation();
  if (!data) return null;
  const { refereeInfo, status } = data;
  const canRemind = hasCTA && status === 'NEW' && !!refereeInfo;
  return (
    <TouchArea
      flexDirection="row"
      alignItems="center"
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      paddingVertical={12}
      ownButton={canRemind ? refereeInfo.fullName || '--' : undefined}
      testID={`referee_history_screen.friend_${refereeInfo?.id}.touch_area`}
      onPress={() => navigate('RefereeDetailScreen', { id: refereeInfo?.id ?? '' })}
    >
      <WFriendAvatar avatar={refereeInfo?.avatar} size={44} />
      <Box flex={1} marginLeft={12} marginRight={12}>
        <Text semiBold numberOfLines={1}>
          {refereeInfo?.fullName || '--'}
        </Text>
        <Text size={12} lineHeight={18} numberOfLines={1} ellipsizeMode="head" color={themeColors.text60}>
          {t(statusViewOf(data).text)}
        </Text>
      </Box>
      {canRemind ? <Remind {...refereeInfo} /> : <Reward data={data} />}
    </TouchArea>
  );
};
