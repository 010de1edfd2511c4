import { AnimatedNumber } from '@/libs/ui';
import { useSavingContext } from '../../logic/SavingContext';

interface RollingAmountProps {
  /** What the customer last saw. */
  from: number;
  to: number;
  testID: string;
}

export const RollingAmount = ({ from, to, testID }: RollingAmountProps) => {
  const { triggerAnimation } = useSavingContext();
  return (
    <AnimatedNumber
      bold
      size={16}
      lineHeight={24}
      textAlign="right"
      from={from}
      to={to}
      triggerAnimation={triggerAnimation}
      formatNumerOptions={{ showCurrency: true }}
      testID={testID}
    />
  );
};
