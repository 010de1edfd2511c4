import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Button, Image, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import { permissions } from '@/platform/permissions';
import { GSCloseCircle } from '../../components/GSCloseCircle';

const ID = 'gs_access_phone_book_guide_screen';
const PICTURE = fromCDN('static/mavelo-apps-v2/mavelo-info/access-phone-book.png');

/** The phone no longer asks for the phone book: only its settings can allow it. */
export const GSAccessPhoneBookGuideScreen = () => {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { fromScreen, campaignPid, campaignName } = useRouteParams('GSAccessPhoneBookGuideScreen');
  const doLater = () => {
    if (fromScreen !== 'GSLandingPageScreen') return goBack();
    replaceSteps(['GSAccessPhoneBookGuideScreen'], 'GSCreateGroupScreen', {
      isCreate: true,
      campaign_id: campaignPid,
      campaign_name: campaignName,
    });
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700} paddingBottom={bottom + 12}>
      <Image source={{ uri: PICTURE }} width="100%" height={330} resizeMode="cover" />
      <Box position="absolute" top={top + 16} right={16}>
        <GSCloseCircle
          label="close-modal"
          tapId="close-modal"
          backgroundColor={themeColors.surfacePrimary}
          testID={`${ID}.close.touch_area`}
          onPress={goBack}
        />
      </Box>
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL}>
        <Text bold size={20} lineHeight={28} textAlign="center">
          {t('create_group.connect_friends_via_contacts')}
        </Text>
        <Text marginTop={8} textAlign="center" color={themeColors.text70}>
          {t('create_group.connect_friends_via_contacts_description')}
        </Text>
      </Box>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} gap={8}>
        <Button
          label={t('create_group.go_to_setting')}
          accessibilityLabel="go_to_setting"
          testIDScreen={ID}
          onPress={() => void permissions.openSettings()}
        />
        <Button
          variation="tertiary"
          label={t('create_group.later')}
          accessibilityLabel="access_contacts_later"
          testIDScreen={ID}
          onPress={doLater}
        />
      </Box>
    </Box>
  );
};
