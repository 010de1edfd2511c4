import { SuccessCircleIcon } from '@/assets/icons/SuccessCircleIcon';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { WResultScreen } from '@/libs/ui';

const ID = 'gs_invite_friend_success_screen';

/** The invitations are on their way. */
export const GSInviteFriendSuccessScreen = () => {
  const { t } = useTranslation();
  const { groupPid = '' } = useRouteParams('GSInviteFriendSuccessScreen');
  const back = () => navigate('GSDetailScreen', { groupPid });
  return (
    <WResultScreen
      picture={<SuccessCircleIcon />}
      title={t('gs_invite_friend_success.title')}
      description={t('gs_invite_friend_success.description')}
      button={{ label: t('gs_invite_friend_success.back'), accessibilityLabel: 'submit-back', onPress: back }}
      onClose={back}
      closeTapId="back"
      testIDScreen={ID}
    />
  );
};
