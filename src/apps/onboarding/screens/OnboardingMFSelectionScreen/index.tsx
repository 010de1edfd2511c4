import { useCallback } from 'react';
import { useCheckDCMF } from '@/core/funds';
import { navigate, useRouteParams } from '@/core/navigation';
import type { OfferedFund } from '@/core/onboarding/funds';
import { useTranslation } from '@/core/texts';
import { logEvent } from '@/core/tracking';
import { FundsToStart } from '@/libs/ui';

/** The fund that the customer buys first. What is bought at the fund partner isn't offered. */
export const OnboardingMFSelectionScreen = () => {
  const { t } = useTranslation();
  const { mfClass } = useRouteParams('OnboardingMFSelectionScreen');
  const isAtPartner = useCheckDCMF();
  const open = useCallback(
    ({ id, name, code }: OfferedFund) => {
      logEvent('select_onboarding_item', {
        product_type: 'mf',
        product_class: mfClass,
        product_name: name,
        product_id: id,
        product_code: code,
      });
      navigate('OnboardingMFSuggestionScreen', { id: id ?? '' });
    },
    [mfClass],
  );
  return (
    <FundsToStart
      title={t('onboarding_mf_selection.title')}
      mfClass={mfClass}
      isOffered={({ code }) => !isAtPartner(code)}
      onPress={open}
      testIDScreen="onboarding_mf_selection_screen"
    />
  );
};
