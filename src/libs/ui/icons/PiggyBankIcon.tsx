import { PiggyBankIcon as PiggyBank } from 'phosphor-react-native/src/icons/PiggyBank';
import type { SvgProps } from 'react-native-svg';
import { PremiumPiggyBankIcon } from '@/assets/icons/PremiumPiggyBankIcon';
import { useIsPremium } from '@/core/state';
import { colorSet } from '@/core/theme';

/** The default look's icon has a size and colour of its own. */
export const PiggyBankIcon = (props: SvgProps) => {
  const isPremium = useIsPremium();
  return isPremium ? (
    <PremiumPiggyBankIcon {...props} />
  ) : (
    <PiggyBank size={20} color={colorSet.opulentBlue100} />
  );
};
