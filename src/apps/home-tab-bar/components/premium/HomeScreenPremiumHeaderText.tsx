import { useImperativeHandle, useState, type Ref } from 'react';
import { MaveloLogoPremium } from '@/assets/icons/MaveloLogoPremium';
import { themeColors } from '@/core/theme';
import { BalanceLine, type HeaderTextHandle } from '../header/HeaderText';

/** Our name; in its place the balance, while its owner says so. */
export const HomeScreenPremiumHeaderText = ({ ref }: { ref?: Ref<HeaderTextHandle> }) => {
  const [showsBalance, setShowBalance] = useState(false);
  useImperativeHandle(ref, () => ({ setShowBalance }));
  return showsBalance ? (
    <BalanceLine id="home_screen" switchID="hide-balance" color={themeColors.primary100} />
  ) : (
    <MaveloLogoPremium />
  );
};
