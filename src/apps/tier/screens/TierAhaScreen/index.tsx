import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { initCustomerTier } from '@/core/tier';
import { Center, getUserRankElements } from '@/libs/ui';
import { Announcement, TIER_THEMES } from '../../components/Announcement';
import { getTierAhaBenefits } from '../../logic/benefits';

const TITLES = {
  increased: 'tier_aha.congratulation',
  decreased: 'tier_aha.decreased_rank',
  end_trial: 'tier_aha.end_trial',
} as const;

const useLoadedTier = () => {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    void initCustomerTier().finally(() => setIsLoading(false));
  }, []);
  const tier = useAppSelector(({ userTier }) => userTier.tier);
  return { tier, isLoading };
};

/** Tells of a new rank; the highest is announced in gold on black. */
export const TierAhaScreen = () => {
  const { t } = useTranslation();
  const { variant = 'increased' } = useRouteParams('TierAhaScreen');
  const { tier, isLoading } = useLoadedTier();
  const theme = !isLoading && tier?.name === 'diamond' ? TIER_THEMES.dark : TIER_THEMES.light;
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
        isLoading ? (
          <Center flex={1}>
            <ActivityIndicator size="large" color={theme.secondaryText} />
          </Center>
        ) : undefined
      }
      testIDScreen="tier_aha_screen"
    />
  );
};
