import { replaceSteps, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, shareText, Text, WSubmitButton } from '@/libs/ui';
import { GSCloseCircle } from '../../components/GSCloseCircle';
import { CopyLink } from '../../components/CopyLink';
import { useInvitationText } from '../../logic/useInvitationText';

const ID = 'gs_invite_friend_to_group_screen';

/** A new group's link, where there is no phone book to invite from. */
export const GSInviteFriendToGroupScreen = () => {
  const { t } = useTranslation();
  const route = useRouteParams('GSInviteFriendToGroupScreen');
  const { link = '', groupPid = '', groupName = '' } = route;
  const message = useInvitationText({ ...route, link, groupName });
  const close = () =>
    replaceSteps(['GSInviteFriendToGroupScreen'], 'GSCreateGroupSuccessScreen', { groupPid });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={<GSCloseCircle testID={`${ID}.close.touch_area`} onPress={close} />}
        testIDScreen={ID}
      />
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL}>
        <Text bold size={24} lineHeight={32}>
          {t('create_group.invite_title')}
        </Text>
        <Text marginTop={8} marginBottom={24} color={themeColors.text70}>
          {t('create_group.invite_desciption')}
        </Text>
        <Text semiBold marginBottom={8}>
          {t('create_group.group_link')}
        </Text>
        <CopyLink
          link={link}
          groupPid={groupPid}
          copied="create_group.create_group_description"
          testIDScreen={ID}
        />
      </Box>
      <WSubmitButton
        label={t('create_group.invite_now')}
        accessibilityLabel="invite_now"
        testIDScreen={ID}
        onPress={() => void shareText({ message })}
      />
    </Box>
  );
};
