import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { SpokenText } from './SpokenText';
import type { TextProps } from './Text';

/** A rate or an amount in place of which a better one stands beside it. */
export const ReplacedText = ({ children, ...text }: Omit<TextProps, 'children'> & { children: string }) => {
  const { t } = useTranslation();
  return (
    <SpokenText
      size={12}
      lineHeight={18}
      color={themeColors.text60}
      {...text}
      spoken={t('common.instead_of', { what: children })}
      style={{ textDecorationLine: 'line-through' }}
    >
      {children}
    </SpokenText>
  );
};
