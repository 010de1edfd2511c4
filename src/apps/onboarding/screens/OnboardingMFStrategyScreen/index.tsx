import { useState } from 'react';
import { navigate } from '@/core/navigation';
import { useOnboardingConfig } from '@/core/onboarding/config';
import { FUND_CLASSES, type FundClass } from '@/core/onboarding/funds';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { logEvent } from '@/core/tracking';
import { Text, WChoiceTile, WStepPage, WSubmitButton } from '@/libs/ui';
import { CloseBar } from '../../components/CloseBar';

const ID = 'onboarding_mf_strategy_screen';

const goOn = (mfClass: FundClass) => {
  logEvent('select_onboarding_mf_class', { risk_level: mfClass });
  navigate('OnboardingMFSelectionScreen', { mfClass });
};

/** How bold the customer's first fund is. */
export const OnboardingMFStrategyScreen = () => {
  const { t } = useTranslation();
  const { mf_investment_strategy: popular } = useOnboardingConfig();
  const [chosen, setChosen] = useState<FundClass>();
  const popularTag = {
    label: t('onboarding_ts_selection.popular'),
    colors: [themeColors.razzmatazz, themeColors.sunsetOrange],
  };
  return (
    <WStepPage
      bar={<CloseBar testIDScreen={ID} />}
      title={t('onboarding_mf_strategy.title')}
      footer={
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="continue"
          disabled={!chosen}
          testIDScreen={ID}
          onPress={() => chosen && goOn(chosen)}
        />
      }
    >
      {FUND_CLASSES.map((mfClass) => (
        <WChoiceTile
          key={mfClass}
          title={t(`onboarding_mf_strategy.${mfClass}`)}
          tags={mfClass === popular ? [popularTag] : undefined}
          value={t(`onboarding_mf_strategy.${mfClass}_interest_rate`)}
          isChosen={mfClass === chosen}
          onPress={() => setChosen(mfClass)}
          testID={`${ID}.${mfClass}`}
        />
      ))}
      <Text fontStyle="italic" color={themeColors.text60}>
        {t('onboarding_mf_strategy.note')}
      </Text>
    </WStepPage>
  );
};
