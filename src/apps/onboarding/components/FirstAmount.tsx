import { useState } from 'react';
import { useSuggestedAmounts } from '@/core/onboarding/config';
import { useLogEvent } from '@/core/tracking';
import { NavigationBar } from '@/libs/ui';
import { ChoicePage } from './ChoicePage';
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
  const logEvent = useLogEvent();
  const { product, title, otherLabel, onPressOther, onContinue, testIDScreen } = props;
  const [amount, setAmount] = useState(0);
  const goOn = () => {
    logEvent('onboarding_input_amount', { product_type: EVENT_NAMES[product], amount });
    onContinue(amount);
  };
  return (
    <ChoicePage
      bar={<NavigationBar testIDScreen={testIDScreen} />}
      title={title}
      isTitleCentred
      hasChosen={amount > 0}
      onContinue={goOn}
      testIDScreen={testIDScreen}
    >
      <SuggestAmountSelection
        data={useSuggestedAmounts(product)}
        onValueChange={setAmount}
        testIDScreen={testIDScreen}
      />
      <OtherAmount label={otherLabel} onPress={onPressOther} testIDScreen={testIDScreen} />
    </ChoicePage>
  );
};
