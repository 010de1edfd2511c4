import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { PaperPlaneTiltIcon } from 'phosphor-react-native/src/icons/PaperPlaneTilt';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  getHeight,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
} from '@/libs/ui';
import { GiftCover, roomForCover } from '../../components/GiftCover';
import { beginGift } from '../../logic/beginGift';
import { GiftBannerHome } from './GiftBannerHome';
import { GiftCategories } from './GiftCategories';
import { GiftPopularGiftCard } from './GiftPopularGiftCard';
import { GiftRemindCard } from './GiftRemindCard';
import { useGiftHome } from './useGiftHome';

const ID = 'gift_home_screen';

interface EntryProps {
  name: string;
  label: string;
  icon: ReactNode;
  onPress: () => void;
}

const Entry = ({ name, label, icon, onPress }: EntryProps) => (
  <TouchArea
    testID={`${ID}.${name}.touch_area`}
    label={label}
    flex={1}
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    gap={8}
    height={48}
    borderRadius={24}
    backgroundColor={themeColors.background700}
    onPress={onPress}
  >
    {icon}
    <Text bold color={themeColors.primary100}>
      {label}
    </Text>
  </TouchArea>
);

const Entries = () => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" gap={12} paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={20}>
      <Entry
        name="gifting"
        label={t('gifting_home.gifting')}
        icon={<PaperPlaneTiltIcon size={20} weight="fill" color={themeColors.primary100} />}
        onPress={beginGift}
      />
      <Entry
        name="management"
        label={t('gifting_home.gift_management')}
        icon={<GiftIcon size={20} weight="fill" color={themeColors.primary100} />}
        onPress={() => navigate('GiftManagementScreen')}
      />
    </Box>
  );
};

const Guide = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      testID={`${ID}.guide.touch_area`}
      label="gift_guide"
      spokenLabel={t('gifting_home.find_out_gifting')}
      onPress={() => navigate('GiftGuideScreen')}
    >
      <InfoIcon size={24} color={themeColors.white} />
    </TouchArea>
  );
};

/** Where gifts begin, and where those that wait are remembered. */
export const GiftHomeScreen = () => {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const home = useGiftHome();
  const { unpaid, unclaimed } = home;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <GiftCover />
      <NavigationBar
        transparent
        title={t('gifting_home.title')}
        color={themeColors.white}
        right={<Guide />}
        testIDScreen={ID}
      />
      <ScrollView showsVerticalScrollIndicator={false} testID={`${ID}.container.scroll_view`}>
        <Box height={roomForCover(top)} />
        <Entries />
        <Box
          minHeight={getHeight(70)}
          paddingTop={24}
          paddingBottom={bottom + 24}
          borderTopLeftRadius={24}
          borderTopRightRadius={24}
          backgroundColor={themeColors.background700}
        >
          <Text bold size={18} lineHeight={26} marginLeft={SCREEN_PADDING_HORIZONTAL} marginBottom={12}>
            {t('gifting_home.gifting_by_event')}
          </Text>
          <GiftCategories {...home} />
          {unpaid?.id ? (
            <GiftRemindCard id={unpaid.id} name={unpaid.receiverName ?? ''} variant="buy" />
          ) : null}
          {unclaimed?.id ? (
            <GiftRemindCard id={unclaimed.id} name={unclaimed.receiverName ?? ''} variant="claim" />
          ) : null}
          <GiftBannerHome marginTop={12} />
          <GiftPopularGiftCard />
        </Box>
      </ScrollView>
    </Box>
  );
};
