import { useTranslation } from '@/core/texts';
import { WHideSwitch, type WHideSwitchProps } from '@/libs/ui';

export const HideSwitch = (props: Omit<WHideSwitchProps, 'showLabel' | 'hideLabel'>) => {
  const { t } = useTranslation();
  return <WHideSwitch showLabel={t('home.show')} hideLabel={t('home.hide')} {...props} />;
};
