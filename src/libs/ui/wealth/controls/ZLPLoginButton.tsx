import { CaretDoubleRightIcon } from 'phosphor-react-native/src/icons/CaretDoubleRight';
import { ZLPIcon } from '@/assets/icons/ZLPIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

/** The way into the wallet mode. */
export const ZLPLoginButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={8}
      paddingVertical={12}
      testID="zlp_login_button.touch_area"
      onPress={onPress}
    >
      <Text semiBold color={themeColors.primary100}>
        {t('welcome.partner_entry_point')}
      </Text>
      <ZLPIcon />
      <CaretDoubleRightIcon size={16} color={themeColors.primary100} />
    </TouchArea>
  );
};
