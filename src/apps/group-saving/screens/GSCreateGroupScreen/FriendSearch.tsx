import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { UnlockContact } from '@/assets/images/UnlockContact';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Center, HStack, Text, TextInput } from '@/libs/ui';
import type { useFriends } from './useFriends';

type Friends = ReturnType<typeof useFriends>;

/** Stays in sight while the list below it scrolls. */
export const FriendSearch = ({ friends, testIDScreen }: { friends: Friends; testIDScreen: string }) => {
  const { t } = useTranslation();
  return (
    <Box paddingVertical={12} backgroundColor={themeColors.background700}>
      <HStack marginBottom={12}>
        <Text bold size={16} lineHeight={24}>
          {t('create_group.invite_friend')}
        </Text>
        <Text color={themeColors.text70}>
          {t('create_group.chose', { number: friends.picked.length, maxNumber: friends.most })}
        </Text>
      </HStack>
      {friends.isAllowed ? (
        <TextInput
          placeholder={t('create_group.search_friend_name')}
          left={<MagnifyingGlassIcon size={18} color={themeColors.text60} />}
          onChangeText={friends.setSearch}
          testIDScreen={testIDScreen}
          accessibilityLabel="search_friend"
        />
      ) : null}
    </Box>
  );
};

/** Asks for the phone book where it may not be read yet. */
export const AskForContacts = ({ onAllow, testIDScreen }: { onAllow: () => void; testIDScreen: string }) => {
  const { t } = useTranslation();
  return (
    <Center paddingVertical={16}>
      <UnlockContact width={160} height={160} />
      <Text bold marginTop={12}>
        {t('common.contact_permission_not_allow')}
      </Text>
      <Text textAlign="center" marginTop={4} marginBottom={16} color={themeColors.text70}>
        {t('common.contact_permission_not_allow_description')}
      </Text>
      <Button
        label={t('create_group.allow_label')}
        accessibilityLabel="allow_contacts"
        testIDScreen={testIDScreen}
        onPress={onAllow}
      />
    </Center>
  );
};
