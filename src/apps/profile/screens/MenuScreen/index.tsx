/*
 * Shows the signed-in customer, the menu and the buttons for leaving the session. The rows come
 * from SECTIONS and their actions from useMenu, joined by the entry's name, so this screen decides
 * only what is shown and how. Logging out and changing to the wallet mode both pass through a
 * question first: the button opens it, and only the confirmation starts the work. One loading
 * layer covers both.
 */
import { Fragment } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/core/navigation';
import { useAppSelector, useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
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
import { ICON, SECTIONS, type Entry } from './sections';
import { useMenu } from './useMenu';

const ID = 'side_menu_screen';

const Tier = () => (
  <Box marginTop={16}>
    <WTierCard onPress={() => navigate('TierHomeScreen')} />
  </Box>
);

/** Who is signed in, and the way to everything that is theirs. */
export const MenuScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const menu = useMenu();
  const isPremium = useIsPremium();
  // Switches two things: the tier card, which premium customers don't get in any case, and the
  // entries that need tiers.
  const hasTiers = useAppSelector(({ userTier }) => userTier.customerTieringEnableFlag);
  // These props carry the text of the tag. An entry's own tag only decides whether they are spread
  // onto its row; without one, nothing is spread.
  const priority = usePriorityTag('side_menu.priority');
  // With tiers off, an entry marked needsTiers, such as the store, is left out, while an unmarked
  // one stays; with tiers on, all are shown.
  const isShown = ({ needsTiers }: Entry) => hasTiers || !needsTiers;
  const padded = { paddingHorizontal: SCREEN_PADDING_HORIZONTAL };

  // Entries are filtered before they are numbered, so place counts only visible rows and no
  // dividing line stands above the first one. Sections are keyed by title, so two with the same
  // title would clash; an empty title draws no heading.
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 24 }}>
        <Box {...padded} paddingBottom={8}>
          <WUserCard testIDScreen={ID} />
          {hasTiers && !isPremium ? <Tier /> : null}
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
              {entries.filter(isShown).map(({ label, name, EntryIcon, tag }, place) => (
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
