import { XIcon } from 'phosphor-react-native/src/icons/X';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { TouchArea } from '@/libs/ui';

/** The cross at the end of a navigation bar. */
export const CloseButton = ({ testIDScreen, onPress }: { testIDScreen: string; onPress: () => unknown }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      label="close"
      testID={`${testIDScreen}.close.touch_area`}
      spokenLabel={t('common.close')}
      onPress={onPress}
    >
      <XIcon size={20} color={themeColors.text100} />
    </TouchArea>
  );
};
