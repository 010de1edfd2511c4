import type { Icon } from 'phosphor-react-native';
import { ChatCenteredTextIcon } from 'phosphor-react-native/src/icons/ChatCenteredText';
import { DeviceMobileIcon } from 'phosphor-react-native/src/icons/DeviceMobile';
import { HeadsetIcon } from 'phosphor-react-native/src/icons/Headset';
import { LockIcon } from 'phosphor-react-native/src/icons/Lock';
import { TranslateIcon } from 'phosphor-react-native/src/icons/Translate';
import { UserIcon } from 'phosphor-react-native/src/icons/User';
import { Fragment, type ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FBIcon } from '@/assets/icons/FBIcon';
import { MaveloLogo } from '@/assets/icons/MaveloLogo';
import { YTIcon } from '@/assets/icons/YTIcon';
import { navigate } from '@/core/navigation';
import { useAppSelector, useIsPremium } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  usePriorityTag,
  WLogoutModal,
  WMenuItem,
  WSupportBottomSheet,
  WTierCard,
  WUserCard,
  ZLPLoginButton,
} from '@/libs/ui';
import { LoginZLPAlert } from '../../components/LoginZLPAlert';
import { useMenu, type MenuEntry } from './useMenu';

const ID = 'side_menu_screen';
const ICON = 22;

const drawn = (EntryIcon: Icon) => () => <EntryIcon size={ICON} color={themeColors.primary100} />;
const colours = (Logo: ComponentType<{ width: number; height: number }>) => () => (
  <Logo width={ICON} height={ICON} />
);

interface Entry {
  label: TextKey;
  name: MenuEntry;
  EntryIcon: ComponentType;
  tag?: TextKey;
}

/** The titles stand as they are in every language. */
const SECTIONS: { title: string; entries: Entry[] }[] = [
  {
    title: '',
    entries: [
      { label: 'side_menu.info', name: 'user_profile', EntryIcon: drawn(UserIcon) },
      { label: 'side_menu.invite', name: 'referrer', EntryIcon: colours(MaveloLogo) },
    ],
  },
  {
    title: 'Cài đặt ứng dụng',
    entries: [
      { label: 'side_menu.about', name: 'about_app', EntryIcon: drawn(DeviceMobileIcon) },
      { label: 'side_menu.setting', name: 'setting', EntryIcon: drawn(LockIcon) },
      { label: 'side_menu.language', name: 'language_switch', EntryIcon: drawn(TranslateIcon) },
    ],
  },
  {
    title: 'Hỗ trợ',
    entries: [
      { label: 'side_menu.feedback', name: 'feedback', EntryIcon: drawn(ChatCenteredTextIcon) },
      {
        label: 'side_menu.support',
        name: 'support',
        EntryIcon: drawn(HeadsetIcon),
        tag: 'side_menu.priority',
      },
      { label: 'side_menu.facebook', name: 'facebook', EntryIcon: colours(FBIcon) },
      { label: 'side_menu.youtube', name: 'youtube', EntryIcon: colours(YTIcon) },
    ],
  },
];

const Tier = () => {
  const isShown = useAppSelector(({ userTier }) => userTier.customerTieringEnableFlag);
  return useIsPremium() || !isShown ? null : (
    <Box marginTop={16}>
      <WTierCard onPress={() => navigate('TierHomeScreen')} />
    </Box>
  );
};

/** Who is signed in, and the way to everything that is theirs. */
export const MenuScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const menu = useMenu();
  const isPremium = useIsPremium();
  const priority = usePriorityTag('side_menu.priority');
  const padded = { paddingHorizontal: SCREEN_PADDING_HORIZONTAL };

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 24 }}>
        <Box {...padded} paddingBottom={8}>
          <WUserCard testIDScreen={ID} />
          <Tier />
        </Box>
        {SECTIONS.map(({ title, entries }, position) => (
          <Fragment key={title}>
            {position > 0 ? <Box height={8} backgroundColor={themeColors.surfacePrimary} /> : null}
            <Box {...padded} paddingVertical={8}>
              {title ? (
                <Text bold marginTop={8}>
                  {title}
                </Text>
              ) : null}
              {entries.map(({ label, name, EntryIcon, tag }, place) => (
                <Fragment key={name}>
                  {place > 0 && !isPremium ? (
                    <Box height={1} backgroundColor={themeColors.breakLine} />
                  ) : null}
                  <WMenuItem
                    icon={<EntryIcon />}
                    iconSize={ICON}
                    label={t(label)}
                    accessibilityLabel={name}
                    testIDScreen={ID}
                    onPress={menu.open[name]}
                    {...(tag && priority)}
                  />
                </Fragment>
              ))}
            </Box>
          </Fragment>
        ))}
        <Box {...padded} marginTop={8}>
          <Button
            variation="secondary-danger"
            label={t('side_menu.logout')}
            accessibilityLabel="logout"
            testIDScreen={ID}
            onPress={menu.question.onShow}
          />
          {menu.isWalletOffered ? <ZLPLoginButton onPress={menu.walletAlert.onShow} /> : null}
        </Box>
      </ScrollView>
      <WSupportBottomSheet ref={menu.support} callBackPressItem={() => menu.support.current?.close()} />
      <WLogoutModal
        isVisible={menu.question.isVisible}
        closeModal={menu.question.onHide}
        onLogoutButtonPress={menu.signOut}
      />
      <LoginZLPAlert
        visible={menu.walletAlert.isVisible}
        onCloseAlertPress={menu.walletAlert.onHide}
        onConfirmLoginButtonPress={menu.openWallet}
      />
      <Loading loading={menu.isSigningOut} useAsViewLayer testIDScreen={ID} />
    </Box>
  );
};
