import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { TouchArea, type TouchAreaProps } from '../../atoms/TouchArea';
import { STText } from '../STText';

interface STMeansPillProps extends Omit<TouchAreaProps, 'children'> {
  text: string;
  /** Behind the text. */
  children?: ReactNode;
}

/** What there is to buy for, or to sell, above the entry of an order. */
export const STMeansPill = ({ text, children, ...touch }: STMeansPillProps) => (
  <TouchArea
    flexDirection="row"
    alignItems="center"
    alignSelf="flex-start"
    gap={8}
    paddingHorizontal={12}
    paddingVertical={6}
    borderRadius={16}
    backgroundColor={themeColors.primary5}
    disabled={!touch.onPress}
    {...touch}
  >
    <STText semiBold size={12} lineHeight={16} color={themeColors.primary100}>
      {text}
    </STText>
    {children}
  </TouchArea>
);
