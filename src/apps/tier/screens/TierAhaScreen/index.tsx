import { ActivityIndicator } from 'react-native';
import { useFocusedRead } from '@/core/hooks';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { initCustomerTier } from '@/core/tier';
import { getUserRankElements, WListState } from '@/libs/ui';
import { Announcement, TIER_THEMES } from '../../components/Announcement';
import { getTierAhaBenefits } from '../../logic/benefits';

const TITLES = {
  increased: 'tier_aha.congratulation',
  decreased: 'tier_aha.decreased_rank',
  end_trial: 'tier_aha.end_trial',
} as const;

/** Tells of a new rank; the highest is announced in gold on black. */
export const TierAhaScreen = () => {
  const { t } = useTranslation();
  const { variant = 'increased' } = useRouteParams('TierAhaScreen');
  const tier = useAppSelector(({ userTier }) => userTier.tier);
  // The rank that is known from before may be the old one.
  const { state, retry } = useFocusedRead(initCustomerTier);
  const theme = state === 'read' && tier?.name === 'diamond' ? TIER_THEMES.dark : TIER_THEMES.light;
  return (
    <Announcement
      theme={theme}
      rank={tier?.name}
      title={t(TITLES[variant] ?? TITLES.increased)}
      name={t(getUserRankElements(tier?.name).label)}
      benefits={variant === 'increased' ? getTierAhaBenefits(tier) : []}
      benefitsTitle={t('tier_aha.your_benefit')}
      button={{
        label: t('tier_aha.find_out'),
        accessibilityLabel: 'find-out',
        onPress: () => replaceSteps(['TierAhaScreen'], 'TierHomeScreen'),
      }}
      onClose={goBack}
      waiting={
        state === 'read' ? undefined : (
          <WListState
            state={state}
            what={t('tier_aha.rank')}
            placeholder={<ActivityIndicator size="large" color={theme.secondaryText} />}
            onRetry={retry}
            flex={1}
            justifyContent="center"
            testIDScreen="tier_aha_screen"
          />
        )
      }
      testIDScreen="tier_aha_screen"
    />
  );
};
