import { navigate } from '@/core/navigation';
import { useOnboardingConfig } from '@/core/onboarding/config';
import { FUND_CLASSES, type FundClass } from '@/core/onboarding/funds';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { NavigationBar, Text, WChoiceTile, WStepPage } from '@/libs/ui';

const ID = 'onboarding_mf_category_screen';

const useGoOnboardingMFList = () => {
  const logEvent = useLogEvent();
  return (mfClass: FundClass) => {
    logEvent('select_onboarding_mf_class', { risk_level: mfClass });
    navigate('OnboardingMFListScreen', { mfClass });
  };
};

/** How bold the customer's first funds are. */
export const OnboardingMFCategoryScreen = () => {
  const { t } = useTranslation();
  const goOnboardingMFList = useGoOnboardingMFList();
  const { mf_investment_strategy: popular } = useOnboardingConfig();
  return (
    <WStepPage bar={<NavigationBar testIDScreen={ID} />} title={t('onboarding_mf_category.title')}>
      {FUND_CLASSES.map((mfClass) => (
        <WChoiceTile
          key={mfClass}
          title={t(`onboarding_mf_category.${mfClass}`)}
          tags={mfClass === popular ? [{ label: t('common.popular') }] : undefined}
          caption={t('onboarding_mf_category.expected_interest')}
          value={t(`onboarding_mf_category.${mfClass}_interest_rate`)}
          onPress={() => goOnboardingMFList(mfClass)}
          testID={`${ID}.${mfClass}`}
        />
      ))}
      <Text fontStyle="italic" color={themeColors.text60}>
        {t('onboarding_mf_category.note')}
      </Text>
    </WStepPage>
  );
};
