import { useTranslation, type TextKey } from '@/core/texts';
import { Text } from '@/libs/ui';

export const TabBarLabel = ({ text, color, testID }: { text: TextKey; color: string; testID: string }) => {
  const { t } = useTranslation();
  return (
    <Text semiBold size={12} lineHeight={16} textAlign="center" color={color} testID={testID}>
      {t(text)}
    </Text>
  );
};
