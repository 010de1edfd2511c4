import { Text } from '@/libs/ui';

export const HeaderSection = ({ title, testIDScreen }: { title: string; testIDScreen: string }) => (
  <Text role="heading" bold size={16} lineHeight={24} testID={`${testIDScreen}.header_section.text`}>
    {title}
  </Text>
);
