import { Box, RichText, Text, WUpDownInput } from '@/libs/ui';

interface ShareStepperProps {
  label: string;
  /** The key of the text that names the most. */
  limit: string;
  most: number;
  value: number;
  onChange: (value: number) => void;
  testIDScreen: string;
}

/** A number of shares, from one up. */
export const ShareStepper = ({ label, limit, most, value, onChange, testIDScreen }: ShareStepperProps) => (
  <Box gap={8}>
    <Text semiBold>{label}</Text>
    <WUpDownInput
      value={value}
      onChangeValue={onChange}
      disableDecrease={value <= 1}
      disableIncrease={value >= most}
      testIDScreen={testIDScreen}
    />
    <RichText text={limit} values={{ share: most }} textAlign="right" />
  </Box>
);
