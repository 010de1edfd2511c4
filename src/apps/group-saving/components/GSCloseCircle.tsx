import { XIcon } from 'phosphor-react-native/src/icons/X';
import type { ComponentProps } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CircleButton } from '@/libs/ui';

interface GSCloseCircleProps extends Omit<ComponentProps<typeof CircleButton>, 'spokenLabel' | 'children'> {
  color?: string;
}

/** The cross on a disc, which leaves a step or a sheet. */
export const GSCloseCircle = ({
  size = 32,
  color = themeColors.text100,
  label = 'close',
  ...others
}: GSCloseCircleProps) => (
  <CircleButton size={size} label={label} spokenLabel={useTranslation().t('common.close')} {...others}>
    <XIcon size={size / 2} color={color} />
  </CircleButton>
);
