import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { useMemo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  FlatList,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  TextInput,
  TypingPage,
  WListState,
} from '@/libs/ui';
import type { PhoneContact } from '@/platform/contacts';
import { ContactItem } from '../../components/ContactItem';
import { searchContacts } from '../../logic/contacts';
import { useUnregisteredContacts } from '../../logic/useUnregisteredContacts';

const ID = 'friend_not_registered';

const Gap = () => <Box height={16} />;

const Contacts = ({ contacts }: { contacts: PhoneContact[] }) => {
  const { bottom } = useSafeAreaInsets();
  const user = useAppSelector((state) => state.user);
  return (
    <FlatList
      data={contacts}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ContactItem
          contact={item}
          firstName={user?.first_name ?? ''}
          referralUrl={user?.referral_url ?? ''}
        />
      )}
      ItemSeparatorComponent={Gap}
      keyboardShouldPersistTaps="handled"
      style={{
        marginHorizontal: SCREEN_PADDING_HORIZONTAL,
        marginBottom: bottom + 16,
        borderRadius: 12,
        backgroundColor: themeColors.primary5,
        flexGrow: 0,
      }}
      contentContainerStyle={{ padding: 16 }}
      testID={`${ID}.list`}
    />
  );
};

/** Everybody in the phone book who could be invited. */
export const FriendNotRegistered = () => {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const { data: contacts, state, retry } = useUnregisteredContacts();
  const found = useMemo(() => searchContacts(contacts ?? [], search), [contacts, search]);
  const emptyText = search ? 'friend_not_registered.not_found' : 'friend_not_registered.empty';

  return (
    <TypingPage>
      <NavigationBar title={t('friend_not_registered.title')} testIDScreen={ID} />
      <Box padding={SCREEN_PADDING_HORIZONTAL} paddingTop={8} paddingBottom={16}>
        <TextInput
          value={search}
          onChangeText={setSearch}
          autoCorrect={false}
          borderRadius={24}
          placeholder={t('friend_not_registered.place_holder')}
          left={<MagnifyingGlassIcon size={18} color={themeColors.text60} />}
          accessibilityLabel="search"
          testIDScreen={ID}
        />
      </Box>
      {found.length > 0 ? (
        <Contacts contacts={found} />
      ) : (
        <WListState
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          state={state}
          what={t('friend_not_registered.contacts')}
          emptyMessage={t(emptyText)}
          onRetry={retry}
          testIDScreen={ID}
        />
      )}
    </TypingPage>
  );
};
