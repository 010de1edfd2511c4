import { useEffect } from 'react';
import { leaveSteps, replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { handleOpenOnboarding } from '@/core/onboarding';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { initCustomerTier } from '@/core/tier';
import { Box, getUserRankElements, HStack, Text } from '@/libs/ui';
import { Announcement, TIER_THEMES } from '../../components/Announcement';
import { getTierAhaBenefits } from '../../logic/benefits';

const ID = 'tier_trial_screen';
const THEME = TIER_THEMES.light;
/** From these the next step lies below already. */
const FIRST_RUN: RouteName[] = ['ReferrerScreen', 'InputReferralCodeScreen'];

const Referrer = ({ name, rank }: { name: string; rank?: string | null }) => {
  const { t } = useTranslation();
  const { icon: Icon } = getUserRankElements(rank);
  return (
    <Box marginTop={16} padding={16} borderRadius={12} backgroundColor={THEME.benefitBGColor}>
      <Text color={THEME.primaryText}>{t('tier_trial.referral')}</Text>
      <HStack justifyContent="flex-start" gap={8} marginTop={2}>
        <Text bold size={16} lineHeight={24} color={THEME.primaryText}>
          {name.toLocaleUpperCase('vi') || '--'}
        </Text>
        <Icon width={20} height={20} />
      </HStack>
    </Box>
  );
};

/** The rank that a friend's code lets a new customer try. */
export const TierTrialScreen = () => {
  const { t, tx } = useTranslation();
  const { fromScreen, referrerName = '' } = useRouteParams('TierTrialScreen');
  const tier = useAppSelector(({ userTier }) => userTier.trialTier);
  useEffect(() => {
    void initCustomerTier();
  }, []);

  const goOn = () => {
    void initCustomerTier();
    if (fromScreen === 'ReferralByCodeScreen')
      return replaceSteps(['TierTrialScreen'], 'SignUpSuccessScreen');
    leaveSteps(['TierTrialScreen']);
    if (!FIRST_RUN.includes(fromScreen)) void handleOpenOnboarding();
  };
  return (
    <Announcement
      theme={THEME}
      rank={tier?.name}
      title={t('tier_trial.title', { rank: tx(`tier.shorthand_${tier?.name ?? 'regular'}`) })}
      benefits={getTierAhaBenefits(tier)}
      benefitsTitle={t('tier_trial.your_benefit')}
      button={{ label: t('tier_trial.continue'), accessibilityLabel: 'continue', onPress: goOn }}
      onClose={goOn}
      testIDScreen={ID}
    >
      <Referrer name={referrerName} rank={tier?.name} />
    </Announcement>
  );
};
