import { BankIcon as Bank } from 'phosphor-react-native/src/icons/Bank';
import type { SvgProps } from 'react-native-svg';
import { PremiumBankIcon } from '@/assets/icons/PremiumBankIcon';
import { useIsPremium } from '@/core/state';
import { colorSet } from '@/core/theme';

/** The default look's icon has a size and colour of its own. */
export const BankIcon = (props: SvgProps) => {
  const isPremium = useIsPremium();
  return isPremium ? <PremiumBankIcon {...props} /> : <Bank size={20} color={colorSet.opulentBlue100} />;
};
