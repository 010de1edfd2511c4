import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { BaseToast, type BaseToastProps, type ToastConfigParams } from 'react-native-toast-message';
import { colorSet } from '@/core/theme';
import type { BaseToastOptions } from '@/core/toast';

const container: ViewStyle = {
  width: 'auto',
  height: 'auto',
  maxWidth: '90%',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: 'center',
  paddingVertical: 10,
  paddingHorizontal: 16,
  borderRadius: 16,
  borderLeftWidth: 0,
  backgroundColor: colorSet.mono80,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0,
  shadowRadius: 0,
  elevation: 0,
};

const content = (hasIcon: boolean): ViewStyle => ({
  flex: undefined,
  flexShrink: 1,
  alignItems: 'center',
  justifyContent: 'flex-start',
  paddingHorizontal: 0,
  paddingLeft: hasIcon ? 8 : 0,
});

const text: TextStyle = {
  width: 'auto',
  marginBottom: 0,
  fontFamily: 'Muli-Regular',
  fontSize: 14,
  lineHeight: 22,
  fontWeight: 'normal',
  color: colorSet.white,
};

const over = <Style,>(own: Style, given?: StyleProp<Style>) => [own, given] as StyleProp<Style>;

/** The one toast: a rounded dark pill near the bottom; a request may lay its own styles over it. */
const baseToast = ({ props, ...others }: ToastConfigParams<BaseToastOptions | undefined>) => (
  <BaseToast
    {...(others as BaseToastProps)}
    renderLeadingIcon={props?.renderLeadingIcon}
    style={over(container, props?.style)}
    contentContainerStyle={over(content(!!props?.renderLeadingIcon), props?.contentContainerStyle)}
    text1Style={over(text, props?.text1Style)}
    text1NumberOfLines={5}
    text1Props={{ allowFontScaling: false }}
    text2Props={{ allowFontScaling: false }}
  />
);

export const toastConfig = { baseToast };
