import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  SavingsCreateContractWarning,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
} from '@/libs/ui';
import { Announcement } from './Announcement';
import { Balance } from './Balance';
import { FAQ } from './FAQ';
import { GuideLine } from './GuideLine';
import { IntroCard } from './IntroCard';
import { OpenAccountCard } from './OpenAccountCard';
import { PendingTransactions } from './PendingTransactions';
import { Products } from './Products';
import { PromotionAnnouncement } from './PromotionAnnouncement';

const ID = 'sc_lending_home_screen';

const Divider = () => (
  <Box
    height={8}
    marginVertical={24}
    marginHorizontal={-SCREEN_PADDING_HORIZONTAL}
    backgroundColor={themeColors.surfacePrimary}
  />
);

/** The front page of savings at the partner. Each section looks after its own data. */
export const SCLendingHomeScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const waiting = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount?.balance ?? 0);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('sc_lending_home_screen.screen_title_new')} testIDScreen={ID} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingTop: 16,
          paddingBottom: 40 + bottom,
          paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
        }}
        testID={`${ID}.scroll_view`}
      >
        <Box gap={16} marginBottom={24}>
          <Balance />
          <IntroCard />
          <Announcement />
          <OpenAccountCard />
          {waiting > 0 ? <SavingsCreateContractWarning amount={waiting} /> : null}
          <PendingTransactions testIDScreen={ID} />
        </Box>
        <Text bold size={16} lineHeight={24} marginBottom={12}>
          {t('sc_lending_home_screen.products.title')}
        </Text>
        <PromotionAnnouncement />
        <Products />
        <Divider />
        <GuideLine />
        <Divider />
        <FAQ />
      </ScrollView>
    </Box>
  );
};
