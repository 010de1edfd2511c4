import { useState, type ComponentType, type ReactNode, type ComponentRef, type Ref } from 'react';
import {
  TextInput as PlatformTextInput,
  View,
  type StyleProp,
  type TextInputProps as PlatformTextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { keptByEnter } from '@/platform/keys';
import { withoutOutline } from '../constants/layout';
import { Box } from './Box';
import { getTouchLabel } from './getTouchLabel';
import { getFontFamily, SupportedFontFamily, type WeightProps } from './fontFamily';
import { Text } from './Text';

export interface TextInputProps extends Omit<PlatformTextInputProps, 'style' | 'textAlign'>, WeightProps {
  /** What is typed into, in a sheet: it moves the sheet above the keyboard. */
  Field?: ComponentType<PlatformTextInputProps & { ref?: Ref<ComponentRef<typeof PlatformTextInput>> }>;
  label?: ReactNode;
  labelRight?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  useFontFamily?: SupportedFontFamily;
  fontSize?: number;
  lineHeight?: number;
  textAlign?: 'left' | 'center' | 'right';
  color?: string;
  height?: ViewStyle['height'];
  borderRadius?: number;
  /** Stays in place of the colours that show the focus, for instance to mark an error. */
  borderColor?: string;
  backgroundColor?: string;
  fullWidth?: boolean;
  inputPaddingHorizontal?: number;
  inputPaddingVertical?: number;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  testIDScreen?: string;
  ref?: Ref<ComponentRef<typeof PlatformTextInput>>;
}

export const TextInput = ({
  Field = PlatformTextInput,
  label,
  labelRight,
  left,
  right,
  useFontFamily = SupportedFontFamily.NUNITO,
  extraBold,
  bold,
  semiBold,
  medium,
  regular,
  fontSize = 14,
  lineHeight,
  textAlign,
  color = themeColors.text100,
  height = 48,
  borderRadius = 8,
  borderColor,
  backgroundColor = themeColors.inputBackground,
  fullWidth = true,
  inputPaddingHorizontal = 16,
  inputPaddingVertical = 12,
  editable = true,
  onFocus,
  onBlur,
  containerStyle,
  inputContainerStyle,
  inputStyle,
  testIDScreen = '',
  accessibilityLabel = '',
  placeholderTextColor = themeColors.text60,
  ...others
}: TextInputProps) => {
  const [focused, setFocused] = useState(false);
  const id = `${testIDScreen}.${accessibilityLabel}`;
  const fontFamily = getFontFamily({ useFontFamily, extraBold, bold, semiBold, medium, regular });
  return (
    <View {...generateTestProps(`${id}_container.view`)} style={containerStyle}>
      {label ? (
        <Box
          flexDirection="row"
          justifyContent="space-between"
          {...generateTestProps(`${id}_label_container.box`)}
        >
          <Text
            color={themeColors.text100}
            numberOfLines={1}
            marginBottom={8}
            flexShrink={1}
            useFontFamily={useFontFamily}
            testID={`${id}_label.text`}
          >
            {label}
          </Text>
          {labelRight}
        </Box>
      ) : null}
      <Box
        {...generateTestProps(`${id}_input_container.box`)}
        flexDirection="row"
        alignItems="center"
        borderWidth={1}
        borderRadius={borderRadius}
        backgroundColor={backgroundColor}
        width={fullWidth ? '100%' : undefined}
        height={height}
        paddingVertical={inputPaddingVertical}
        borderColor={borderColor ?? (focused ? themeColors.primary80 : themeColors.inputBorder)}
        style={inputContainerStyle}
      >
        {left ? (
          <Box paddingLeft={inputPaddingHorizontal} {...generateTestProps(`${id}_input_left_container.box`)}>
            {left}
          </Box>
        ) : null}
        <Field
          {...keptByEnter()}
          {...others}
          {...generateTestProps(`${id}_input.text_input`, getTouchLabel(label) ?? others.placeholder)}
          allowFontScaling={false}
          editable={editable}
          placeholderTextColor={placeholderTextColor}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            {
              flexGrow: 1,
              flexShrink: 1,
              minWidth: 0,
              fontFamily,
              fontSize,
              lineHeight,
              textAlign,
              color,
              paddingHorizontal: inputPaddingHorizontal,
              paddingVertical: 0,
            },
            // The box around it shows the focus.
            withoutOutline,
            inputStyle,
          ]}
        />
        {right ? (
          <Box
            paddingRight={inputPaddingHorizontal}
            {...generateTestProps(`${id}_input_right_container.box`)}
          >
            {right}
          </Box>
        ) : null}
      </Box>
    </View>
  );
};
