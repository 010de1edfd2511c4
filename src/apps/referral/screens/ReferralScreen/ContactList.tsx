import { AddressBookIcon } from 'phosphor-react-native/src/icons/AddressBook';
import { useRef } from 'react';
import { useHasPhoneBook } from '@/core/contacts';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Card,
  SCREEN_PADDING_HORIZONTAL,
  Section,
  Text,
  WLink,
  WListState,
  WPlaceholderRows,
  type BottomSheetRef,
} from '@/libs/ui';
import { ContactItem } from '../../components/ContactItem';
import { useUnregisteredContacts } from '../../logic/useUnregisteredContacts';
import { PermissionGuide } from './PermissionGuide';
import { useContactsAccess } from './useContactsAccess';

const SUGGESTIONS = 3;

const AllowCard = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Card variant="flat" testID="referral_screen.allow_contact_permission_card">
      <Box alignItems="center">
        <AddressBookIcon size={48} weight="duotone" color={themeColors.primary100} />
        <Text textAlign="center" marginTop={16} marginBottom={16} color={themeColors.text80}>
          {t('referral_screen.contact.allow_permission.description')}
        </Text>
      </Box>
      <Button
        variation="secondary"
        label={t('referral_screen.contact.allow_permission.cta')}
        accessibilityLabel="allow-access-contact-book"
        testIDScreen="referral_screen"
        onPress={onPress}
      />
    </Card>
  );
};

const Suggestions = () => {
  const { t } = useTranslation();
  const user = useAppSelector((state) => state.user);
  const { data: contacts = [], state, retry } = useUnregisteredContacts();
  if (contacts.length === 0) {
    return (
      <WListState
        state={state}
        what={t('friend_not_registered.contacts')}
        emptyMessage={t('friend_not_registered.empty')}
        placeholder={<WPlaceholderRows count={SUGGESTIONS} />}
        onRetry={retry}
        testIDScreen="referral_screen.contacts"
      />
    );
  }
  return (
    <Box gap={16}>
      {contacts.slice(0, SUGGESTIONS).map((contact) => (
        <ContactItem
          key={contact.id}
          contact={contact}
          firstName={user?.first_name ?? ''}
          referralUrl={user?.referral_url ?? ''}
        />
      ))}
    </Box>
  );
};

const SeeAll = () => {
  const { t } = useTranslation();
  return (
    <WLink
      label={t('referral_screen.contact.see_all')}
      tapId="see_all_contact"
      testID="referral_screen.see_all_contact.touch_area"
      onPress={() => navigate('FriendNotRegistered')}
    />
  );
};

/** People from the phone book who could be invited, once the customer has allowed to look. */
export const ContactList = () => {
  const { t } = useTranslation();
  const { isAllowed, ask } = useContactsAccess();
  const hasPhoneBook = useHasPhoneBook();
  const guide = useRef<BottomSheetRef>(null);
  const allow = async () => {
    if (!(await ask())) guide.current?.present();
  };
  if (!hasPhoneBook) return null;
  return (
    <Section
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      title={t('referral_screen.contact.allow_permission.title')}
      right={isAllowed ? <SeeAll /> : undefined}
    >
      {isAllowed ? (
        <Card variant="flat" testID="referral_screen.contact_card">
          <Suggestions />
        </Card>
      ) : (
        <AllowCard onPress={() => void allow()} />
      )}
      <PermissionGuide ref={guide} onClose={() => guide.current?.close()} />
    </Section>
  );
};
