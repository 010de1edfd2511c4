import { TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';
import Animated, { useAnimatedProps, type SharedValue } from 'react-native-reanimated';
import { colorSet } from '@/core/theme';
import { generateTestProps } from '@/core/utils';

const AnimatedInput = Animated.createAnimatedComponent(TextInput);
Animated.addWhitelistedNativeProps({ text: true });

export interface AnimatedTextProps {
  text?: Readonly<SharedValue<string>>;
  /** Animated properties of the caller's own, in place of `text`. */
  textProps?: Partial<TextInputProps>;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A text that the UI thread writes, for values that follow a finger. */
export const AnimatedText = ({ text, textProps, style, testID }: AnimatedTextProps) => {
  const ownProps = useAnimatedProps(() => ({ text: text?.value ?? '' }) as Partial<TextInputProps>);
  return (
    <AnimatedInput
      {...generateTestProps(testID)}
      editable={false}
      underlineColorAndroid="transparent"
      animatedProps={textProps ?? ownProps}
      style={[{ color: colorSet.white }, style]}
    />
  );
};
