import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { DefaultAvatarIcon } from '@/assets/icons/DefaultAvatarIcon';
import { UnlockContact } from '@/assets/images/UnlockContact';
import type { DeviceContact } from '@/core/contacts';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Center,
  FlashList,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TextInput,
  TouchArea,
  TypingPage,
  WPlaceholderRows,
} from '@/libs/ui';
import { useGiftContacts } from './useGiftContacts';

const ID = 'gift_contact_screen';

const ContactRow = ({ contact, onPress }: { contact: DeviceContact; onPress: () => void }) => {
  const { t } = useTranslation();
  const { name, phone } = contact;
  return (
    <TouchArea
      testID="choose"
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={10}
      onPress={onPress}
    >
      <DefaultAvatarIcon width={44} height={44} />
      <Box flex={1}>
        <Text bold>{name}</Text>
        <Text numberOfLines={1} color={themeColors.text70}>
          {phone}
        </Text>
      </Box>
      <Box
        paddingHorizontal={14}
        paddingVertical={6}
        borderRadius={100}
        backgroundColor={themeColors.primary10}
      >
        <Text semiBold size={12} lineHeight={18} color={themeColors.primary100}>
          {t('gift_contact.choose')}
        </Text>
      </Box>
    </TouchArea>
  );
};

const NobodyThere = ({ isRead, onAllow }: { isRead: boolean; onAllow: () => void }) => {
  const { t } = useTranslation();
  const isAllowed = useAppSelector(({ gs }) => gs.isAllowedContact);
  if (isAllowed && !isRead) return <WPlaceholderRows />;
  if (isAllowed)
    return (
      <Text marginTop={48} textAlign="center" color={themeColors.text70}>
        {t('gift_contact.empty')}
      </Text>
    );
  return (
    <Center paddingTop={48}>
      <UnlockContact />
      <Text bold size={18} lineHeight={26} marginTop={16} textAlign="center">
        {t('gift_contact.contact_permission_not_allow')}
      </Text>
      <Text marginTop={8} marginBottom={24} textAlign="center" color={themeColors.text70}>
        {t('gift_contact.contact_permission_not_allow_description')}
      </Text>
      <Button
        alignSelf="stretch"
        label={t('gift_contact.allow_label')}
        accessibilityLabel="allow_phone_book"
        testIDScreen={ID}
        onPress={onAllow}
      />
    </Center>
  );
};

/** Picks the receiver from the phone book. */
export const GiftContactScreen = () => {
  const { t } = useTranslation();
  const contacts = useGiftContacts();
  return (
    <TypingPage>
      <NavigationBar title={t('gift_contact.find_by_contact')} testIDScreen={ID} />
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={8}>
        <TextInput
          value={contacts.typed}
          placeholder={t('gift_contact.enter_contact_name')}
          left={<MagnifyingGlassIcon size={18} color={themeColors.text60} />}
          onChangeText={contacts.setTyped}
          accessibilityLabel="enter_phone_number"
          testIDScreen={ID}
        />
      </Box>
      <FlashList
        data={contacts.found}
        // A phone and its SIM may both hold somebody.
        keyExtractor={({ phone, name }, index) => `${name} ${phone} ${index}`}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 }}
        ListEmptyComponent={<NobodyThere isRead={contacts.isRead} onAllow={contacts.ask} />}
        renderItem={({ item }) => <ContactRow contact={item} onPress={() => contacts.pick(item)} />}
      />
    </TypingPage>
  );
};
