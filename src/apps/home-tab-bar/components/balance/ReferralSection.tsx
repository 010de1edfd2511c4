import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fromCDN, inDong } from '@/core/utils';
import { Box, Image, Text, WButton } from '@/libs/ui';

interface ReferralSectionProps {
  /** The customer has lost money in total. */
  isLoss: boolean;
  /** What the customer's referrals have earned, in dong; nothing until it is known. */
  rewards?: number;
  testIDScreen?: string;
}

const Rewards = ({ amount }: { amount?: number }) => {
  const { t } = useTranslation();
  return (
    <Box marginTop={16}>
      <Box flexDirection="row" justifyContent="space-between">
        <Text semiBold>{t('home.bonus_received')}</Text>
        <Text bold color={themeColors.primary100}>
          {inDong(amount && Math.floor(amount))}
        </Text>
      </Box>
      <Text size={12} lineHeight={18} color={themeColors.text60}>
        {t('home.bonus_received_description')}
      </Text>
    </Box>
  );
};

/** Invites the customer to bring friends, with what that has earned so far. */
export const ReferralSection = ({ isLoss, rewards, testIDScreen }: ReferralSectionProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { data } = useQueryDocument<{ section_icon: string; loss_section_icon: string }>(
    DocumentPath.configs_referral,
  );
  const picture = isLoss ? data.loss_section_icon : data.section_icon;
  const invite = () => {
    logEvent('user_refer_friend', { screen: testIDScreen });
    navigate('ReferralScreen');
  };
  return (
    <Box marginTop={16} paddingTop={16} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
      <Box flexDirection="row" alignItems="center">
        <Box width={80} height={80} marginRight={16}>
          {picture ? (
            <Image source={{ uri: fromCDN(picture) }} width={80} height={80} resizeMode="contain" />
          ) : null}
        </Box>
        <Box flex={1} alignItems="flex-start">
          <Text marginBottom={8}>{t(isLoss ? 'home.loss_invite_friend' : 'home.invite_friend')}</Text>
          <WButton label={t('home.invite')} accessibilityLabel="invite-now" onPress={invite} />
        </Box>
      </Box>
      <Rewards amount={rewards} />
    </Box>
  );
};
