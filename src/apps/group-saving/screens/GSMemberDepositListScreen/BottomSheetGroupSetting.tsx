import type { Icon } from 'phosphor-react-native';
import { ArrowsLeftRightIcon } from 'phosphor-react-native/src/icons/ArrowsLeftRight';
import { SignOutIcon } from 'phosphor-react-native/src/icons/SignOut';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { BottomSheet, Box, Center, Text, TouchArea, useBottomSheet, type BottomSheetRef } from '@/libs/ui';

interface BottomSheetGroupSettingProps {
  ref: Ref<BottomSheetRef>;
  /** Has saved nothing. */
  canDelete?: boolean;
  onPressRemove: () => void;
  onPressTransfer: () => void;
}

interface EntryProps {
  icon: Icon;
  text: string;
  label: string;
  isDangerous?: boolean;
  onPress: () => void;
}

const Entry = ({ icon: EntryIcon, text, label, isDangerous, onPress }: EntryProps) => {
  const { close } = useBottomSheet();
  return (
    <TouchArea
      accessibilityLabel={label}
      flexDirection="row"
      alignItems="center"
      paddingVertical={12}
      onPress={() => {
        close();
        onPress();
      }}
    >
      <Center
        width={40}
        height={40}
        borderRadius={20}
        backgroundColor={isDangerous ? themeColors.destructive10 : themeColors.primary10}
      >
        <EntryIcon size={20} color={isDangerous ? themeColors.destructive : themeColors.primary100} />
      </Center>
      <Text semiBold marginLeft={12}>
        {text}
      </Text>
    </TouchArea>
  );
};

/** What the administrator can do about a member. */
export const BottomSheetGroupSetting = ({
  ref,
  canDelete = false,
  onPressRemove,
  onPressTransfer,
}: BottomSheetGroupSettingProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={ref} handleHeight={0}>
      <Box padding={24} paddingBottom={bottom + 16}>
        <Entry
          icon={ArrowsLeftRightIcon}
          text={t('group_setting.transfer_admin')}
          label="transfer-admin"
          onPress={onPressTransfer}
        />
        {canDelete ? (
          <Entry
            icon={SignOutIcon}
            text={t('group_setting.remove_member')}
            label="remove-member"
            isDangerous
            onPress={onPressRemove}
          />
        ) : null}
      </Box>
    </BottomSheet>
  );
};
