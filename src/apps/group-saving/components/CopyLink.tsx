import { CopyIcon } from 'phosphor-react-native/src/icons/Copy';
import { t, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { Text, TouchArea } from '@/libs/ui';
import { clipboard } from '@/platform/clipboard';

interface CopyLinkProps {
  link: string;
  groupPid: string;
  /** Says that it is copied. */
  copied?: TextKey;
  testIDScreen: string;
}

/** The group's link; a press copies it. */
export const CopyLink = ({ link, groupPid, copied = 'w_box.copy_message', testIDScreen }: CopyLinkProps) => {
  const logEvent = useLogEvent();
  const copy = async () => {
    if (!link) return;
    logEvent('copy_link_group', { group_id: groupPid, group_link: link });
    await clipboard.copy(link);
    showSuccessToast(t(copied));
  };
  return (
    <TouchArea
      testID={`${testIDScreen}.copy_link.touch_area`}
      flexDirection="row"
      alignItems="center"
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      onPress={copy}
    >
      <CopyIcon size={18} color={themeColors.primary100} />
      <Text flex={1} marginLeft={12} numberOfLines={1} color={themeColors.primary100}>
        {link || '--'}
      </Text>
    </TouchArea>
  );
};
