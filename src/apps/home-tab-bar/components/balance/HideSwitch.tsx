import { EyeIcon } from 'phosphor-react-native/src/icons/Eye';
import { EyeSlashIcon } from 'phosphor-react-native/src/icons/EyeSlash';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Text, TouchArea } from '@/libs/ui';
import { useHideBalance } from '../../logic/useBalance';

interface HideSwitchProps {
  color?: string;
  testID: string;
  iconTestID?: string;
}

/** Hides and shows the customer's amounts everywhere. */
export const HideSwitch = ({ color = themeColors.text60, testID, iconTestID }: HideSwitchProps) => {
  const { t } = useTranslation();
  const { isHidden, toggleHideBalance } = useHideBalance();
  const Icon = isHidden ? EyeSlashIcon : EyeIcon;
  return (
    <TouchArea testID={testID} flexDirection="row" alignItems="center" onPress={toggleHideBalance}>
      <Icon size={18} color={color} testID={iconTestID} />
      <Text semiBold size={12} lineHeight={18} color={color} marginLeft={6}>
        {t(isHidden ? 'home.show' : 'home.hide')}
      </Text>
    </TouchArea>
  );
};
