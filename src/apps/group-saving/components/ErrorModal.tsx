import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';
import type { JoinRefusal } from '../logic/useJoining';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { DialogCard, Modal, RichText, WButton } from '@/libs/ui';

interface ErrorModalProps {
  refusal?: JoinRefusal;
  groupName: string;
  isVisible: boolean;
  onClose: () => void;
  testIDScreen: string;
}

/** Why a group can't be joined. */
export const ErrorModal = ({ refusal, groupName, isVisible, onClose, ...screen }: ErrorModalProps) => {
  const { t } = useTranslation();
  const isOver = refusal === 'link_expired';
  return (
    <Modal isVisible={isVisible} animationIn="fadeIn" animationOut="fadeOut" onBackButtonPress={onClose}>
      {refusal ? (
        <DialogCard
          title={t(`join_group.error_modal_title_${refusal}`)}
          content={
            <>
              {isOver ? (
                <WarningCircleIcon
                  size={40}
                  color={themeColors.warning100}
                  style={{ alignSelf: 'center', marginBottom: 12 }}
                />
              ) : null}
              <RichText
                text={`join_group.error_modal_content_${refusal}`}
                values={{ groupName }}
                textAlign="center"
              />
            </>
          }
        >
          <WButton
            label={t(isOver ? 'common.return' : 'common.understood')}
            testID={`${screen.testIDScreen}.close_error.touch_area`}
            minHeight={46}
            onPress={onClose}
          />
        </DialogCard>
      ) : null}
    </Modal>
  );
};
