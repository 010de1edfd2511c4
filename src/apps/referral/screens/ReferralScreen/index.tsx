import { ArrowLeftIcon } from 'phosphor-react-native/src/icons/ArrowLeft';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Image, SCREEN_PADDING_HORIZONTAL, SCREEN_WIDTH, ScrollView, TouchArea } from '@/libs/ui';
import { ContactList } from './ContactList';
import { InfoCard } from './InfoCard';
import { Policy } from './Policy';
import { StepToGetReward } from './StepToGetReward';

const BANNER = 'static/mavelo-apps-v2/referral/referral_screen_banner_2.png';
const BANNER_HEIGHT = (SCREEN_WIDTH * 240) / 375;

const BackArrow = () => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <TouchArea
      position="absolute"
      top={top + 12}
      left={SCREEN_PADDING_HORIZONTAL}
      label="Back"
      spokenLabel={t('common.back')}
      testID="referral_screen.left_nav_bar_back.touch_area"
      onPress={goBack}
    >
      <ArrowLeftIcon size={22} color={themeColors.white} />
    </TouchArea>
  );
};

/** Where customers invite friends: as a tab of the home, and as a screen of its own. */
export const ReferralScreen = () => {
  const { noBackButton = false } = useRouteParams('ReferralScreen');
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: themeColors.background700 }}
      showsVerticalScrollIndicator={false}
      testID="referral_screen.container.scroll_view"
    >
      <Image
        source={{ uri: fromCDN(BANNER) }}
        width={SCREEN_WIDTH}
        height={BANNER_HEIGHT}
        resizeMode="cover"
      />
      {noBackButton ? null : <BackArrow />}
      <InfoCard />
      <Policy />
      <ContactList />
      <StepToGetReward />
      <Box height={40} />
    </ScrollView>
  );
};
