import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  FlashList,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TextInput,
  TypingPage,
  usePagedList,
  WFooter,
} from '@/libs/ui';
import type { ReferrableContact } from '../../api/friends';
import { FriendItem } from '../../components/FriendItem';
import { GSUserAvatarIcon } from '../../components/GSUserAvatarIcon';
import { useFriends } from './useFriends';

const ID = 'gs_invite_friend_by_phone_screen';

const Tile = ({ friend }: { friend: ReferrableContact }) => (
  <Box alignItems="center" width="33.3%" marginBottom={12}>
    <GSUserAvatarIcon avatar={friend.avatar} />
    <Text marginTop={8} numberOfLines={1}>
      {friend.contactName}
    </Text>
  </Box>
);

const Heading = ({ children }: { children: string }) => (
  <Text bold size={16} lineHeight={24} marginBottom={12}>
    {children}
  </Text>
);

/** Heads those who can be invited, or whoever a search has found: not all of them are customers. */
const Invited = ({ friends, isSearching }: { friends: ReferrableContact[]; isSearching: boolean }) => {
  const { t } = useTranslation();
  return (
    <>
      {friends.length > 0 ? (
        <>
          <Heading>{t('bottom_sheet_group_details.invited')}</Heading>
          <Box flexDirection="row" flexWrap="wrap" marginBottom={12}>
            {friends.map((friend) => (
              <Tile key={friend.contactPhone} friend={friend} />
            ))}
          </Box>
        </>
      ) : null}
      <Heading>
        {t(isSearching ? 'gs_invite_friend_by_phone.found' : 'bottom_sheet_group_details.not_invited')}
      </Heading>
    </>
  );
};

/** Invites friends from the phone book. */
export const GSInviteFriendByPhoneScreen = () => {
  const { t } = useTranslation();
  const friends = useFriends();
  const { pages, picked, pick, isSearching } = friends;
  const list = usePagedList({
    pages,
    what: t('create_group.contacts'),
    emptyMessage: t(isSearching ? 'create_group.nobody_found' : 'gs_invite_friend_by_phone.nobody_else'),
    onRefresh: friends.loadInvited,
    testIDScreen: ID,
  });
  return (
    <TypingPage>
      <NavigationBar title={t('gs_invite_friend_by_phone.title')} testIDScreen={ID} />
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={8}>
        <TextInput
          value={friends.typed}
          placeholder={t('gs_invite_friend_by_phone.search_friends')}
          left={<MagnifyingGlassIcon size={18} color={themeColors.text60} />}
          onChangeText={friends.setSearch}
          testIDScreen={ID}
          accessibilityLabel="search_friend"
        />
      </Box>
      <FlashList
        {...list}
        data={pages.data?.docs}
        extraData={picked}
        keyExtractor={({ contactPhone }, index) => contactPhone ?? String(index)}
        ListHeaderComponent={<Invited friends={friends.invited} isSearching={isSearching} />}
        renderItem={({ item, index }) =>
          item.isInvited ? (
            <Tile friend={item} />
          ) : (
            <FriendItem
              name={item.contactName}
              phone={item.contactPhone}
              avatar={item.avatar}
              isCustomer={item.isMaveloUser}
              isNew={item.isNewGSUser}
              isPicked={picked.includes(item.contactPhone ?? '')}
              onPress={() => pick(item.contactPhone ?? '')}
              index={index}
              texts="gs_invite_friend_by_phone"
            />
          )
        }
      />
      <WFooter flexDirection="row" alignItems="center" gap={16} separateLine>
        <Text semiBold>
          {[
            t('gs_invite_friend_by_phone.selected'),
            picked.length,
            t('gs_invite_friend_by_phone.friend', { count: picked.length }),
          ].join(' ')}
        </Text>
        <Button
          flex={1}
          label={t('gs_invite_friend_by_phone.submit')}
          accessibilityLabel="invite_friends"
          testIDScreen={ID}
          disabled={picked.length === 0}
          loading={friends.isInviting}
          onPress={friends.invite}
        />
      </WFooter>
    </TypingPage>
  );
};
