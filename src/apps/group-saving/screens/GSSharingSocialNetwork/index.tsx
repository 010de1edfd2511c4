import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
  WSubmitButton,
} from '@/libs/ui';
import { CopyLink } from '../../components/CopyLink';
import { GSDetailSkeleton } from '../../components/GSDetailSkeleton';
import { SharedCard } from './SharedCard';
import { useSharing } from './useSharing';

const ID = 'gs_sharing_social_network_screen';

/** Shares a group with friends: as a picture, and by its link while it takes members. */
export const GSSharingSocialNetwork = () => {
  const { t } = useTranslation();
  const { group, link, ...sharing } = useSharing();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('gs_sharing_social_network.title')} shadow={false} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        {group ? (
          <SharedCard ref={sharing.card} group={group} name={sharing.own?.fullName} />
        ) : (
          <WListState
            state={sharing.state}
            what={t('group_details.group')}
            placeholder={<GSDetailSkeleton />}
            onRetry={sharing.retry}
            testIDScreen={ID}
          />
        )}
        {group?.status === 'new' ? (
          <>
            <Text marginTop={20} marginBottom={8} color={themeColors.text70}>
              {t('gs_sharing_social_network.you_can_send_link_to_invite')}
            </Text>
            <CopyLink link={link} groupPid={sharing.groupPid} testIDScreen={ID} />
          </>
        ) : null}
      </ScrollView>
      <WSubmitButton
        label={t('gs_sharing_social_network.share')}
        accessibilityLabel="share"
        testIDScreen={ID}
        disabled={!link}
        loading={sharing.isSharing}
        onPress={sharing.send}
      />
    </Box>
  );
};
