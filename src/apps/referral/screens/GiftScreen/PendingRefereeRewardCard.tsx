import { ConfettiIcon } from 'phosphor-react-native/src/icons/Confetti';
import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useContext, useEffect } from 'react';
import { useWQuery } from '@/core/graphql';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber } from '@/core/utils';
import { Box, RichText, Text, TooltipButton, TooltipContext, type BoxProps, TextLink } from '@/libs/ui';
import { GET_PENDING_REFEREE_REWARD } from '../../api/rewards';

const ID = 'gift_screen';

/** What the bubble beside the expected amount says. */
const Explanation = ({ schemeId }: { schemeId: string }) => {
  const { t } = useTranslation();
  const { closeTooltip } = useContext(TooltipContext);
  const openTerms = () => {
    closeTooltip?.();
    navigate('PolicyScreen', { schemeId });
  };
  return (
    <Text color={themeColors.white}>
      {`${t('referral.reward_tooltip')} `}
      <TextLink color={themeColors.white} style={{ textDecorationLine: 'underline' }} onPress={openTerms}>
        {t('referral.watch_detail')}
      </TextLink>
    </Text>
  );
};

interface PendingRefereeRewardCardProps extends BoxProps {
  refreshing?: boolean;
}

/** What a customer who was invited still gets for it. */
export const PendingRefereeRewardCard = ({ refreshing = false, ...box }: PendingRefereeRewardCardProps) => {
  const { t } = useTranslation();
  const { data, refetch } = useWQuery(GET_PENDING_REFEREE_REWARD);
  useEffect(() => {
    if (refreshing) void refetch();
  }, [refreshing, refetch]);

  const { referrerFullName, expectedNextRewardFulfilledAt, estimatedRewardAmount, schemeId } =
    data?.pending_referee_reward ?? {};
  if (!referrerFullName || !estimatedRewardAmount) return null;
  const reward = formatNumber(estimatedRewardAmount, { showCurrency: true });
  const date = formatDate(expectedNextRewardFulfilledAt) || '---';
  return (
    <Box padding={16} borderRadius={12} backgroundColor={themeColors.primary5} {...box}>
      <Box flexDirection="row" alignItems="center">
        <ConfettiIcon size={20} weight="fill" color={themeColors.primary100} />
        <Text bold marginLeft={8}>
          {t('referral.your_reward_incoming')}
        </Text>
      </Box>
      <Text marginTop={8} color={themeColors.text80}>
        {t('referral.reward_incoming_description', { name: referrerFullName, date })}
      </Text>
      <Box flexDirection="row" alignItems="center" marginTop={4}>
        <RichText marginRight={8} text={t('referral.reward_expected', { reward })} />
        <TooltipButton
          content={`${t('referral.reward_tooltip')} ${t('referral.watch_detail')}`}
          contentComponent={<Explanation schemeId={schemeId ?? ''} />}
          icon={<InfoIcon size={16} color={themeColors.primary100} />}
          accessibilityLabel="reward_tooltip"
          testIDScreen={ID}
        />
      </Box>
    </Box>
  );
};
