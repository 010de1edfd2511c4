import type { Icon } from 'phosphor-react-native';
import { Box, Center, Text, type TextProps } from '@/libs/ui';

interface SummaryBoxProps extends Omit<TextProps, 'children'> {
  label: string;
  icon: Icon;
  content: string;
  testIDScreen: string;
}

/** A figure on a coloured ground. */
export const SummaryBox = ({ label, icon: BoxIcon, content, testIDScreen, ...text }: SummaryBoxProps) => (
  <Box flexDirection="row" alignItems="center" gap={8}>
    <Center
      width={32}
      height={32}
      borderRadius={8}
      backgroundColor="#FFFFFF1A"
      testID={`${testIDScreen}.summary_box_${label}.icon`}
    >
      <BoxIcon size={16} color="#FFFFFF" />
    </Center>
    <Box flexShrink={1}>
      <Text
        size={12}
        lineHeight={18}
        color="#FFFFFF"
        testID={`${testIDScreen}.label_summary_box_${label}.text`}
      >
        {label}
      </Text>
      <Text
        bold
        color="#FFFFFF"
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={`${testIDScreen}.content_summary_box_${label}.text`}
        {...text}
      >
        {content}
      </Text>
    </Box>
  </Box>
);
