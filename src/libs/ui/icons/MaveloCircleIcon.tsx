/*
 * Picks the premium or the default drawing by the user's premium state, passing the same SVG props
 * to either one.
 */
import type { SvgProps } from 'react-native-svg';
import { MaveloCircle } from '@/assets/icons/MaveloCircle';
import { PremiumMaveloCircleIcon } from '@/assets/icons/PremiumMaveloCircleIcon';
import { useIsPremium } from '@/core/state';

export const MaveloCircleIcon = (props: SvgProps) => {
  const isPremium = useIsPremium();
  return isPremium ? <PremiumMaveloCircleIcon {...props} /> : <MaveloCircle {...props} />;
};
