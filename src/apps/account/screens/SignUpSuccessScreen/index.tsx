import { SuccessAnimation } from '@/assets/animations/SuccessAnimation';
import { openers } from '@/core/links';
import { resetTo } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '@/libs/ui';
import { MessagePage } from '../../components/MessagePage';

const start = async () => {
  resetTo('HomeScreen');
  await openers.onboarding();
};

export const SignUpSuccessScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.white}>
      <MessagePage
        picture={<SuccessAnimation size={240} />}
        title={t('sign_up_success.title')}
        text={t('sign_up_success.description')}
        button={{ label: t('sign_up_success.start'), accessibilityLabel: 'start', onPress: start }}
        testIDScreen="sign_up_success_screen"
      />
    </Box>
  );
};
