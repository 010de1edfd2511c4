import { useState } from 'react';
import { useSuggestedAmounts } from '@/core/onboarding/config';
import { useTranslation } from '@/core/texts';
import { logEvent } from '@/core/tracking';
import { NavigationBar, WStepPage, WSubmitButton } from '@/libs/ui';
import { OtherAmount } from './OtherAmount';
import { SuggestAmountSelection } from './SuggestAmountSelection';

interface FirstAmountProps {
  product: 'ts' | 'mf';
  title: string;
  otherLabel: string;
  onPressOther: () => void;
  onContinue: (amount: number) => void;
  testIDScreen: string;
}

const EVENT_NAMES = { ts: 'savings', mf: 'mf' };

/** How much of a product the customer begins with. */
export const FirstAmount = (props: FirstAmountProps) => {
  const { product, title, otherLabel, onPressOther, onContinue, testIDScreen } = props;
  const { t } = useTranslation();
  const [amount, setAmount] = useState(0);
  const goOn = () => {
    logEvent('onboarding_input_amount', { product_type: EVENT_NAMES[product], amount });
    onContinue(amount);
  };
  return (
    <WStepPage
      bar={<NavigationBar testIDScreen={testIDScreen} />}
      title={title}
      isTitleCentred
      footer={
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="continue"
          disabled={!amount}
          testIDScreen={testIDScreen}
          onPress={goOn}
        />
      }
    >
      <SuggestAmountSelection
        data={useSuggestedAmounts(product)}
        onValueChange={setAmount}
        testIDScreen={testIDScreen}
      />
      <OtherAmount label={otherLabel} onPress={onPressOther} testIDScreen={testIDScreen} />
    </WStepPage>
  );
};
