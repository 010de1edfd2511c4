import { GearSixIcon } from 'phosphor-react-native/src/icons/GearSix';
import { navigate } from '@/core/navigation';
import { logout } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useDisclosure, useSending } from '@/core/hooks';
import { useLogLogout } from '@/core/tracking';
import {
  Box,
  Button,
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  WLogoutModal,
  WMenuItem,
} from '@/libs/ui';

const ID = 'side_menu_screen';

export const MenuScreen = () => {
  const { t } = useTranslation();
  const question = useDisclosure();
  const logLogout = useLogLogout();

  const [signOut, isSigningOut] = useSending(() => {
    logLogout();
    question.onHide();
    return logout();
  });

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('side_menu.title')} testIDScreen={ID} />
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL}>
        <WMenuItem
          icon={<GearSixIcon size={20} color={themeColors.primary100} />}
          iconSize={20}
          label={t('side_menu.setting')}
          accessibilityLabel="setting"
          testIDScreen={ID}
          onPress={() => navigate('SettingScreen')}
        />
        <Button
          marginTop={24}
          variation="secondary-danger"
          label={t('side_menu.logout')}
          accessibilityLabel="logout"
          testIDScreen={ID}
          onPress={question.onShow}
        />
      </Box>
      <WLogoutModal
        isVisible={question.isVisible}
        closeModal={question.onHide}
        onLogoutButtonPress={signOut}
      />
      <Loading loading={isSigningOut} useAsViewLayer testIDScreen={ID} />
    </Box>
  );
};
