import { navigate } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { RichText, Dialog, type DialogProps } from '@/libs/ui';

interface ReclaimModalProps {
  isVisible: boolean;
  onChangeIsVisible: (isVisible: boolean) => void;
}

interface RewardNoticeProps extends ReclaimModalProps {
  other?: DialogProps['other'];
  title: TextKey;
  description: TextKey;
  button?: TextKey;
  /** The button's name in the events of its taps. */
  buttonId?: string;
}

const RewardNotice = (props: RewardNoticeProps) => {
  const { isVisible, onChangeIsVisible, other, title, description } = props;
  const { button = 'common.understood', buttonId = 'understood' } = props;
  const { t } = useTranslation();
  const close = () => onChangeIsVisible(false);
  return (
    <Dialog
      isVisible={isVisible}
      title={t(title)}
      content={<RichText textAlign="center" color={themeColors.text80} text={description} />}
      main={{
        label: t(button),
        accessibilityLabel: buttonId,
        onPress: close,
      }}
      other={other}
      onClose={close}
      testIDScreen="gift_screen"
    />
  );
};

/** Explains that rewards run out. */
export const ReclaimRewardInfoModal = (modal: ReclaimModalProps) => (
  <RewardNotice
    {...modal}
    title="referral.reclaim_reward_info_title"
    description="referral.reclaim_reward_info_description"
  />
);

/** The reward runs out soon. */
export const ReclaimRewardWarningModal = (modal: ReclaimModalProps) => (
  <RewardNotice
    {...modal}
    title="referral.reclaim_reward_warning_title"
    description="referral.reclaim_reward_warning_description"
  />
);

/** A reward has been taken back. */
export const NotifyReclaimRewardModal = (modal: ReclaimModalProps) => {
  const { t } = useTranslation();
  const openHistory = () => {
    modal.onChangeIsVisible(false);
    navigate('BountyHistoryScreen');
  };
  return (
    <RewardNotice
      {...modal}
      title="referral.notify_reclaim_reward_title"
      description="referral.notify_reclaim_reward_description"
      button="referral.notify_reclaim_reward_primary_button"
      buttonId="close_notify_reclaim_reward"
      other={{
        label: t('referral.notify_reclaim_reward_secondary_button'),
        accessibilityLabel: 'open_history',
        onPress: openHistory,
      }}
    />
  );
};
