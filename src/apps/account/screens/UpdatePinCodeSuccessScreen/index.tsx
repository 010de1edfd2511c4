import { UpdateSuccessIcon } from '@/assets/icons/UpdateSuccessIcon';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { MessagePage } from '../../components/MessagePage';

const ID = 'update_pin_code_success_screen';

export const UpdatePinCodeSuccessScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar left={null} title={t('update_pin_code_success.header')} testIDScreen={ID} />
      <MessagePage
        picture={<UpdateSuccessIcon width={160} height={160} />}
        title={t('update_pin_code_success.title')}
        titleColor={themeColors.positive100}
        text={t('update_pin_code_success.subtitle')}
        button={{
          label: t('update_pin_code_success.label_button'),
          accessibilityLabel: 'complete-update-pin',
          onPress: () => navigate('HomeScreen'),
        }}
        testIDScreen={ID}
      />
    </Box>
  );
};
