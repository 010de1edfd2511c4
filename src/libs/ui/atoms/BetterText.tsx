import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { SpokenText } from './SpokenText';
import { Text, type TextProps } from './Text';

interface BetterTextProps extends Omit<TextProps, 'children'> {
  label?: string;
  /** The one that it takes the place of, where there is one. */
  replaced?: string;
  children: string;
}

/** A rate or an amount behind the worse one that it replaces. */
export const BetterText = ({ label = '', replaced, children, ...text }: BetterTextProps) => {
  const { t } = useTranslation();
  const spoken = replaced && `${label}${children} ${t('common.instead_of', { what: replaced })}`;
  return (
    <SpokenText color={themeColors.text70} {...text} spoken={spoken}>
      {label}
      {replaced ? (
        <Text color={themeColors.text40} style={{ textDecorationLine: 'line-through' }}>
          {replaced}
        </Text>
      ) : null}
      {replaced ? ' ' : null}
      <Text bold color={themeColors.interestColor}>
        {children}
      </Text>
    </SpokenText>
  );
};
