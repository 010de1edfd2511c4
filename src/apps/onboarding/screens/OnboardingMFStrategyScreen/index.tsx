import { useState } from 'react';
import { navigate } from '@/core/navigation';
import { useOnboardingConfig } from '@/core/onboarding/config';
import { FUND_CLASSES, type FundClass } from '@/core/onboarding/funds';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Text, WChoiceTile } from '@/libs/ui';
import { ChoicePage } from '../../components/ChoicePage';
import { CloseBar } from '../../components/CloseBar';
import { usePopularTag } from '../../logic/usePopularTag';

const ID = 'onboarding_mf_strategy_screen';

const useGoOn = () => {
  const logEvent = useLogEvent();
  return (mfClass: FundClass) => {
    logEvent('select_onboarding_mf_class', { risk_level: mfClass });
    navigate('OnboardingMFSelectionScreen', { mfClass });
  };
};

/** How bold the customer's first fund is. */
export const OnboardingMFStrategyScreen = () => {
  const { t } = useTranslation();
  const goOn = useGoOn();
  const { mf_investment_strategy: popular } = useOnboardingConfig();
  const [chosen, setChosen] = useState<FundClass>();
  const popularTag = usePopularTag();
  return (
    <ChoicePage
      bar={<CloseBar testIDScreen={ID} />}
      title={t('onboarding_mf_strategy.title')}
      hasChosen={!!chosen}
      onContinue={() => chosen && goOn(chosen)}
      testIDScreen={ID}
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
    </ChoicePage>
  );
};
