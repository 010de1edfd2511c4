import { SuccessCircleIcon } from '@/assets/icons/SuccessCircleIcon';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, CloseButton, NavigationBar, Text, WSubmitButton } from '@/libs/ui';

const ID = 'gs_invite_friend_success_screen';

/** The invitations are on their way. */
export const GSInviteFriendSuccessScreen = () => {
  const { t } = useTranslation();
  const { groupPid = '' } = useRouteParams('GSInviteFriendSuccessScreen');
  const back = () => navigate('GSDetailScreen', { groupPid });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={<CloseButton testID={`${ID}.close.touch_area`} label="back" onPress={back} />}
        testIDScreen={ID}
      />
      <Center flex={1} padding={32}>
        <SuccessCircleIcon />
        <Text bold size={20} lineHeight={28} marginTop={16} textAlign="center">
          {t('gs_invite_friend_success.title')}
        </Text>
        <Text marginTop={8} textAlign="center" color={themeColors.text70}>
          {t('gs_invite_friend_success.description')}
        </Text>
      </Center>
      <WSubmitButton
        label={t('gs_invite_friend_success.back')}
        accessibilityLabel="submit-back"
        testIDScreen={ID}
        onPress={back}
      />
    </Box>
  );
};
