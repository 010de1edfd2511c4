import { useIsPremium } from '@/core/state';
import { SCREEN_PADDING_HORIZONTAL, WRemindContractCard } from '@/libs/ui';
import { BalanceCard } from '../balance/BalanceCard';
import { HomeScreenPremiumBalanceCard } from '../premium/HomeScreenPremiumBalanceCard';

interface PortfolioBalanceProps {
  isContractOwed: boolean;
  onStart: () => void;
  testIDScreen: string;
}

/** What the customer holds in total; while a contract is owed, the way to it stands in its place. */
export const PortfolioBalance = ({ isContractOwed, onStart, testIDScreen }: PortfolioBalanceProps) => {
  const isPremium = useIsPremium();
  if (isPremium) return <HomeScreenPremiumBalanceCard hideTier />;
  if (isContractOwed)
    return <WRemindContractCard marginHorizontal={SCREEN_PADDING_HORIZONTAL} marginBottom={0} />;
  return <BalanceCard testIDScreen={testIDScreen} variant="referral" onPlusPress={onStart} />;
};
