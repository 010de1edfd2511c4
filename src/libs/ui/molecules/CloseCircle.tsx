import { XIcon } from 'phosphor-react-native/src/icons/X';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CircleButton } from '../atoms/CircleButton';

interface CloseCircleProps {
  onPress: () => void;
  /** Over a picture. */
  isLight?: boolean;
  tapId?: string;
  testIDScreen: string;
}

/** The cross in a circle that closes a screen, also over a picture. */
export const CloseCircle = ({ onPress, isLight = false, tapId, testIDScreen }: CloseCircleProps) => {
  const { t } = useTranslation();
  return (
    <CircleButton
      size={32}
      label="close"
      tapId={tapId}
      spokenLabel={t('common.close')}
      backgroundColor={isLight ? '#FFFFFF4D' : themeColors.surfacePrimary}
      testID={`${testIDScreen}.close.touch_area`}
      onPress={onPress}
    >
      <XIcon size={16} weight="bold" color={isLight ? themeColors.white : themeColors.text100} />
    </CircleButton>
  );
};
