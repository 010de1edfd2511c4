import type { Icon } from 'phosphor-react-native';
import { AddressBookIcon } from 'phosphor-react-native/src/icons/AddressBook';
import { LinkIcon } from 'phosphor-react-native/src/icons/Link';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { BottomSheet, Box, Text, TouchArea, type BottomSheetRef } from '@/libs/ui';

interface GSInvitationOptionsBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  onInviteByPhone: () => void;
  onInviteByLink: () => void;
}

interface WayProps {
  icon: Icon;
  text: TextKey;
  label: string;
  onPress: () => void;
}

const Way = ({ icon: WayIcon, text, label, onPress }: WayProps) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel={label}
      flex={1}
      alignItems="center"
      padding={20}
      borderRadius={16}
      backgroundColor={themeColors.primary10}
      onPress={onPress}
    >
      <WayIcon size={32} color={themeColors.primary100} />
      <Text semiBold marginTop={12} textAlign="center">
        {t(text)}
      </Text>
    </TouchArea>
  );
};

/** How to invite friends. */
export const GSInvitationOptionsBottomSheet = ({
  ref,
  onInviteByPhone,
  onInviteByLink,
}: GSInvitationOptionsBottomSheetProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={ref}>
      <Box flexDirection="row" gap={12} padding={24} paddingBottom={bottom + 24}>
        <Way
          icon={AddressBookIcon}
          text="bottom_sheet_group_details.invite_via_phone"
          label="Invite-by-phone"
          onPress={onInviteByPhone}
        />
        <Way
          icon={LinkIcon}
          text="bottom_sheet_group_details.invite_via_link"
          label="Invite-by-link"
          onPress={onInviteByLink}
        />
      </Box>
    </BottomSheet>
  );
};
