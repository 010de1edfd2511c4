import { XIcon } from 'phosphor-react-native/src/icons/X';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { TouchArea, type TouchAreaProps } from './TouchArea';

interface CloseButtonProps extends Omit<TouchAreaProps, 'children'> {
  size?: number;
  color?: string;
}

/** The cross that closes a screen or what lies over it. */
export const CloseButton = ({ size = 20, color = themeColors.text100, ...others }: CloseButtonProps) => {
  const { t } = useTranslation();
  return (
    <TouchArea label="close" spokenLabel={t('common.close')} {...others}>
      <XIcon size={size} color={color} />
    </TouchArea>
  );
};
