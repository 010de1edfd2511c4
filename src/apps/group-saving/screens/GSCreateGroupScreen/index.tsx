import { useTranslation } from '@/core/texts';
import {
  Box,
  NavigationBar,
  SectionList,
  TypingPage,
  usePagedList,
  WSubmitButton,
  WUnclearResult,
} from '@/libs/ui';
import { FriendItem } from '../../components/FriendItem';
import { AskForContacts, FriendSearch } from './FriendSearch';
import { GroupCoverSelection } from './GroupCoverSelection';
import { GroupNameTextInput } from './GroupNameTextInput';
import { useGroupForm } from './useGroupForm';

const ID = 'gs_create_group_screen';

type Form = ReturnType<typeof useGroupForm>;

const Details = ({ name, setName, isNameInvalid, covers }: Form) => (
  <Box marginBottom={12}>
    <GroupNameTextInput value={name} onChangeText={setName} isInvalid={isNameInvalid} testIDScreen={ID} />
    <GroupCoverSelection {...covers} testIDScreen={ID} />
  </Box>
);

/** The form, and below it the friends who are invited at once. */
const FormWithFriends = (form: Form) => {
  const { t } = useTranslation();
  const { friends } = form;
  const { pages, picked, pick } = friends;
  const list = usePagedList({
    pages,
    what: t('create_group.contacts'),
    emptyMessage: t(friends.isSearching ? 'create_group.nobody_found' : 'create_group.empty_contact'),
    testIDScreen: ID,
  });
  const docs = friends.isAllowed ? (pages.data?.docs ?? []) : [];
  return (
    <SectionList
      {...list}
      sections={[{ data: docs }]}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ contact_phone }, index) => contact_phone ?? String(index)}
      ListHeaderComponent={<Details {...form} />}
      ListEmptyComponent={undefined}
      renderSectionHeader={() => <FriendSearch friends={friends} testIDScreen={ID} />}
      renderSectionFooter={() => {
        if (!friends.isAllowed) return <AskForContacts onAllow={friends.allow} testIDScreen={ID} />;
        return docs.length > 0 ? null : list.ListEmptyComponent;
      }}
      renderItem={({ item, index }) => (
        <FriendItem
          name={item.contact_name}
          phone={item.contact_phone}
          avatar={item.avatar}
          isCustomer={item.is_mavelo_user}
          isPicked={picked.includes(item.contact_phone ?? '')}
          onPress={() => pick(item.contact_phone ?? '')}
          index={index}
          texts="friend_item"
        />
      )}
      stickySectionHeadersEnabled
    />
  );
};

/** Forms a group, or changes the name and the picture of one. */
export const GSCreateGroupScreen = () => {
  const { t } = useTranslation();
  const form = useGroupForm();
  const { isCreate, friends } = form;
  return (
    <TypingPage>
      <NavigationBar
        title={t(isCreate ? 'create_group.title' : 'create_group.edit_title')}
        testIDScreen={ID}
      />
      {form.isUnclear ? (
        <WUnclearResult
          title={t('create_group.unclear_title')}
          description={t('create_group.unclear_description')}
          label={t('create_group.see_groups')}
          accessibilityLabel="see_groups"
          testIDScreen={ID}
          onPress={form.seeGroups}
        />
      ) : (
        <>
          {isCreate && friends.hasPhoneBook ? (
            <FormWithFriends {...form} />
          ) : (
            <Box flex={1} padding={16}>
              <Details {...form} />
            </Box>
          )}
          <WSubmitButton
            label={t(isCreate ? 'create_group.create' : 'create_group.save')}
            accessibilityLabel="create_group"
            testIDScreen={ID}
            loading={form.isSubmitting}
            disabled={!form.canSubmit}
            onPress={form.submit}
          />
        </>
      )}
    </TypingPage>
  );
};
