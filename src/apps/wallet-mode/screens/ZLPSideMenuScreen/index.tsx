import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { CaretDoubleRightIcon } from 'phosphor-react-native/src/icons/CaretDoubleRight';
import { DeviceMobileIcon } from 'phosphor-react-native/src/icons/DeviceMobile';
import { HeadsetIcon } from 'phosphor-react-native/src/icons/Headset';
import { TranslateIcon } from 'phosphor-react-native/src/icons/Translate';
import { Fragment, useRef, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FBIcon } from '@/assets/icons/FBIcon';
import { HomeAvatarIcon } from '@/assets/icons/HomeAvatarIcon';
import { MaveloLogo } from '@/assets/icons/MaveloLogo';
import { YTIcon } from '@/assets/icons/YTIcon';
import { YOUTUBE_CHANNEL_URL } from '@/core/constants';
import { useDisclosure } from '@/core/hooks';
import { navigate, resetTo } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openFacebook } from '@/core/utils';
import {
  Box,
  Button,
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
  WLogoutModal,
  WMenuItem,
  WSupportBottomSheet,
  type BottomSheetRef,
} from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { Notice } from '../../components/Notice';
import { useLogout } from '../../logic/session';

const ID = 'zlp_side_menu_screen';
const ICON = 22;

interface Entry {
  name: string;
  label: TextKey;
  icon: ReactNode;
  open: () => void;
}

const Section = ({ title, entries }: { title?: TextKey; entries: Entry[] }) => {
  const { t } = useTranslation();
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={8}>
      {title ? (
        <Text bold marginTop={8}>
          {t(title)}
        </Text>
      ) : null}
      {entries.map(({ name, label, icon, open }, place) => (
        <Fragment key={name}>
          {place > 0 ? <Box height={1} backgroundColor={themeColors.breakLine} /> : null}
          <WMenuItem
            icon={icon}
            iconSize={ICON}
            label={t(label)}
            accessibilityLabel={name}
            testIDScreen={ID}
            onPress={open}
          />
        </Fragment>
      ))}
    </Box>
  );
};

const Holder = () => {
  const { t } = useTranslation();
  const fullName = useAppSelector(({ zlp }) => zlp.fullName);
  return (
    <Box flexDirection="row" alignItems="center" gap={16} padding={SCREEN_PADDING_HORIZONTAL}>
      <HomeAvatarIcon width={56} height={56} />
      <Box flex={1} alignItems="flex-start" gap={4}>
        <Text bold size={18} lineHeight={26}>
          {fullName}
        </Text>
        <Box paddingHorizontal={8} paddingVertical={2} borderRadius={8} backgroundColor={themeColors.green10}>
          <Text semiBold size={12} lineHeight={18} color={themeColors.green100}>
            {t('zlp_app.side_menu.kyc_approved')}
          </Text>
        </Box>
      </Box>
    </Box>
  );
};

const Gap = () => <Box height={8} backgroundColor={themeColors.surfacePrimary} />;

/** Who is signed in to the wallet mode, and the two ways out of it. */
export const ZLPSideMenuScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const support = useRef<BottomSheetRef>(null);
  const question = useDisclosure();
  const change = useDisclosure();
  const { handler: logout, loading } = useLogout();
  const color = themeColors.primary100;

  const signOut = async () => {
    question.onHide();
    await logout();
    resetTo('ZLPLoginScreen');
  };
  const changeToMain = async () => {
    change.onHide();
    await logout();
    resetTo('WelcomeScreen');
    navigate('SignInScreen', { from: 'zlp_app' });
  };

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_app.side_menu.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + 16 }}>
        <Holder />
        <Section
          entries={[
            {
              name: 'bank_account',
              label: 'zlp_app.side_menu.bank_account',
              icon: <BankIcon size={ICON} color={color} />,
              open: () => navigate('ZLPBankManagementScreen'),
            },
          ]}
        />
        <Gap />
        <Section
          title="zlp_app.side_menu.setting"
          entries={[
            {
              name: 'app_information',
              label: 'zlp_app.side_menu.app_information',
              icon: <DeviceMobileIcon size={ICON} color={color} />,
              open: () => navigate('AboutAppScreen'),
            },
            {
              name: 'language',
              label: 'zlp_app.side_menu.language',
              icon: <TranslateIcon size={ICON} color={color} />,
              open: () => navigate('LanguageSwitchScreen'),
            },
          ]}
        />
        <Gap />
        <Section
          title="zlp_app.side_menu.support"
          entries={[
            {
              name: 'support_center',
              label: 'zlp_app.side_menu.support_center',
              icon: <HeadsetIcon size={ICON} color={color} />,
              open: () => support.current?.present(),
            },
            {
              name: 'facebook',
              label: 'zlp_app.side_menu.facebook',
              icon: <FBIcon width={ICON} height={ICON} />,
              open: () => void openFacebook(),
            },
            {
              name: 'youtube',
              label: 'zlp_app.side_menu.youtube',
              icon: <YTIcon width={ICON} height={ICON} />,
              open: () => void openUrl(YOUTUBE_CHANNEL_URL),
            },
          ]}
        />
        <Box flex={1} minHeight={24} />
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <Button
            variation="secondary-danger"
            label={t('side_menu.logout')}
            accessibilityLabel="logout"
            testIDScreen={ID}
            onPress={question.onShow}
          />
          <TouchArea
            label="login_mavelo_account"
            testID={`${ID}.login_mavelo_account.touch_area`}
            flexDirection="row"
            alignItems="center"
            justifyContent="center"
            gap={8}
            paddingVertical={16}
            onPress={change.onShow}
          >
            <MaveloLogo width={32} height={32} />
            <Text semiBold color={color}>
              {t('zlp_app.side_menu.login_mavelo_account')}
            </Text>
            <CaretDoubleRightIcon size={16} color={color} />
          </TouchArea>
        </Box>
      </ScrollView>
      <WSupportBottomSheet ref={support} callBackPressItem={() => support.current?.close()} />
      <WLogoutModal
        hasCross
        isVisible={question.isVisible}
        title={t('zlp_app.side_menu.logout_zlp_account_alert_title')}
        content={t('zlp_app.side_menu.logout_zlp_account_alert_description')}
        closeModal={question.onHide}
        onLogoutButtonPress={signOut}
      />
      <Notice
        visible={change.isVisible}
        onClose={change.onHide}
        title="zlp_app.side_menu.login_mavelo_account"
        description="zlp_app.side_menu.login_mavelo_account_description"
        button="zlp_app.side_menu.login_mavelo_account_alert_confirm_button"
        onPress={changeToMain}
      />
      <Loading useAsViewLayer loading={loading} testIDScreen={ID} />
    </Box>
  );
};
