import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { StorefrontIcon } from 'phosphor-react-native/src/icons/Storefront';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { initCustomerTier } from '@/core/tier';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
  WTierCard,
} from '@/libs/ui';
import { RankTabs } from './RankTabs';

const ID = 'tier_home_screen';

const Store = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel="go-to-gift-intro"
      spokenLabel={t('tier_loyalty_store.title')}
      testID="go-to-gift-intro"
      onPress={() => navigate('TierLoyaltyStoreScreen', { tab: 'store' })}
    >
      <StorefrontIcon size={24} color={themeColors.text100} />
    </TouchArea>
  );
};

/** The customer's rank, and what each rank gives. */
export const TierHomeScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // A month may have ended since the app was opened.
  useVisits(initCustomerTier);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('tier_home.title')} right={<Store />} testIDScreen={ID} />
      <ScrollView
        contentContainerStyle={{
          paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
          paddingTop: 8,
          paddingBottom: bottom + 24,
        }}
      >
        <WTierCard variant="big" />
        <TouchArea
          accessibilityLabel="find-out"
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          marginTop={12}
          padding={16}
          borderRadius={16}
          backgroundColor={themeColors.surfacePrimary}
          testID="find-out"
          onPress={() => navigate('TierPolicyScreen')}
        >
          <Text>{t('tier_home.find_out_member_ranking')}</Text>
          <CaretRightIcon size={18} color={themeColors.text60} />
        </TouchArea>
        <Text bold size={16} lineHeight={24} marginTop={24} marginBottom={12}>
          {t('tier_home.benefit_of_member')}
        </Text>
        <RankTabs />
      </ScrollView>
    </Box>
  );
};
