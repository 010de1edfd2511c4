import { memo } from 'react';
import type { TextStyle } from 'react-native';
import { useKeptClear } from '../atoms/keptClear';
import { WButton, type WButtonProps } from '../wealth/controls/WButton';

export interface STButtonProps extends Omit<
  WButtonProps,
  'activityIndicatorProps' | 'children' | 'label' | 'labelProps' | 'labelStyle' | 'ref' | 'variation'
> {
  title?: string;
  /** Of the spinner, too. */
  titleColor?: string;
  titleFontSize?: number;
  titleLineHeight?: number;
  titleTextAlign?: TextStyle['textAlign'];
  bold?: boolean;
  semiBold?: boolean;
}

/**
 * The stock section's button, as wide as its parent. It stays pressable while `loading`. Colours that are given hold
 * for the disabled button, too.
 */
export const STButton = memo(
  ({
    title,
    titleColor,
    titleFontSize = 14,
    titleLineHeight = 22,
    titleTextAlign = 'center',
    bold = false,
    semiBold = true,
    ...button
  }: STButtonProps) => {
    const color = titleColor ? { color: titleColor } : undefined;
    const area = useKeptClear();
    return (
      <WButton
        ref={area}
        label={title}
        labelProps={{
          size: titleFontSize,
          lineHeight: titleLineHeight,
          textAlign: titleTextAlign,
          bold,
          semiBold,
          ...color,
        }}
        activityIndicatorProps={color}
        width="100%"
        paddingHorizontal={12}
        paddingVertical={12}
        {...button}
      />
    );
  },
);
