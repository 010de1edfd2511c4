import { HIDDEN } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { SpokenText, type TextProps } from '@/libs/ui';
import { asDong, growthColor } from '../logic/figures';

interface GrowthTextProps extends Pick<TextProps, 'size' | 'lineHeight'> {
  growth?: number | null;
  isHidden?: boolean;
  /** A gain has its sign, too. */
  isSigned?: boolean;
}

/** What has been won or lost: a colour tells which, and a word who can't see it. */
export const GrowthText = ({ growth, isHidden, isSigned, ...text }: GrowthTextProps) => {
  const { t } = useTranslation();
  const sign = isSigned && typeof growth === 'number' && growth >= 0 ? '+' : '';
  const amount = isHidden ? HIDDEN : `${sign}${asDong(growth)}`;
  const said = growth && !isHidden ? asDong(Math.abs(growth)) : undefined;
  const word = t((growth ?? 0) < 0 ? 'stock.main_portfolio.loss' : 'stock.main_portfolio.gain', {
    amount: said,
  });
  return (
    <SpokenText {...text} spoken={said && word} color={growthColor(growth, isHidden)}>
      {amount}
    </SpokenText>
  );
};
