import type { ReactNode } from 'react';
import { navigate } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Button, DialogCard, Modal, RichText, WLink } from '@/libs/ui';

const ID = 'gift_screen';

interface ReclaimModalProps {
  isVisible: boolean;
  onChangeIsVisible: (isVisible: boolean) => void;
}

interface DialogProps {
  isVisible: boolean;
  title: TextKey;
  description: TextKey;
  children: ReactNode;
}

const Dialog = ({ isVisible, title, description, children }: DialogProps) => {
  const { t } = useTranslation();
  return (
    <Modal isVisible={isVisible}>
      <DialogCard
        title={t(title)}
        content={<RichText textAlign="center" color={themeColors.text80} text={description} />}
      >
        {children}
      </DialogCard>
    </Modal>
  );
};

const Understood = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Button
      label={t('common.understood')}
      accessibilityLabel="understood"
      testIDScreen={ID}
      onPress={onPress}
    />
  );
};

/** Explains that rewards run out. */
export const ReclaimRewardInfoModal = ({ isVisible, onChangeIsVisible }: ReclaimModalProps) => (
  <Dialog
    isVisible={isVisible}
    title="referral.reclaim_reward_info_title"
    description="referral.reclaim_reward_info_description"
  >
    <Understood onPress={() => onChangeIsVisible(false)} />
  </Dialog>
);

/** The reward runs out soon. */
export const ReclaimRewardWarningModal = ({ isVisible, onChangeIsVisible }: ReclaimModalProps) => (
  <Dialog
    isVisible={isVisible}
    title="referral.reclaim_reward_warning_title"
    description="referral.reclaim_reward_warning_description"
  >
    <Understood onPress={() => onChangeIsVisible(false)} />
  </Dialog>
);

/** A reward has been taken back. */
export const NotifyReclaimRewardModal = ({ isVisible, onChangeIsVisible }: ReclaimModalProps) => {
  const { t } = useTranslation();
  const openHistory = () => {
    onChangeIsVisible(false);
    navigate('BountyHistoryScreen');
  };
  return (
    <Dialog
      isVisible={isVisible}
      title="referral.notify_reclaim_reward_title"
      description="referral.notify_reclaim_reward_description"
    >
      <Button
        label={t('referral.notify_reclaim_reward_primary_button')}
        accessibilityLabel="close_notify_reclaim_reward"
        testIDScreen={ID}
        onPress={() => onChangeIsVisible(false)}
      />
      <WLink
        alignSelf="center"
        marginTop={16}
        label={t('referral.notify_reclaim_reward_secondary_button')}
        accessibilityLabel="open_history"
        testID={`${ID}.open_history.touch_area`}
        onPress={openHistory}
      />
    </Dialog>
  );
};
