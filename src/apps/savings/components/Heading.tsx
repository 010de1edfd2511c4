import { Text } from '@/libs/ui';

/** Stands over a group of cards. */
export const Heading = ({ text }: { text: string }) => (
  <Text bold size={18} lineHeight={26} marginTop={8} marginBottom={12}>
    {text}
  </Text>
);
