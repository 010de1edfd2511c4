import { XIcon } from 'phosphor-react-native/src/icons/X';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CircleButton, HStack, STButton, STText } from '@/libs/ui';

interface LimitCardProps {
  title: string;
  description: string;
  button: string;
  buttonId: string;
  onClose: () => void;
  onPressButton: () => void;
}

/** Why there can be no more of something, and the way to what there is. */
export const LimitCard = ({ title, description, button, buttonId, ...on }: LimitCardProps) => {
  const { t } = useTranslation();
  return (
    <>
      <HStack gap={12}>
        <STText bold flex={1} size={18} lineHeight={26}>
          {title}
        </STText>
        <CircleButton
          size={36}
          accessibilityLabel="close"
          spokenLabel={t('common.close')}
          onPress={on.onClose}
        >
          <XIcon size={20} color={themeColors.text100} />
        </CircleButton>
      </HStack>
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {description}
      </STText>
      <STButton bold title={button} accessibilityLabel={buttonId} onPress={on.onPressButton} />
    </>
  );
};
