import { SupportedFontFamily } from '../atoms/fontFamily';
import { Text, type TextProps } from '../atoms/Text';

/** The stock section's texts keep to one family. */
export const STText = (props: TextProps) => <Text {...props} useFontFamily={SupportedFontFamily.NUNITO} />;
