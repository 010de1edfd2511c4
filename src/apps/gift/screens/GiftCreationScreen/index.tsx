import { AddressBookIcon } from 'phosphor-react-native/src/icons/AddressBook';
import { useState } from 'react';
import { useHasPhoneBook } from '@/core/contacts';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { isEmail } from '@/core/utils';
import {
  Box,
  FormPage,
  NavigationBar,
  Text,
  TouchArea,
  WPhoneInput,
  WSubmitButton,
  WTextInput,
} from '@/libs/ui';
import { GiftWarningMessage } from './GiftWarningMessage';
import { useReceiver } from './useReceiver';

const ID = 'gift_creation_screen';
const LONGEST_NOTE = 120;

const ContactsLink = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      testID={`${ID}.contacts.touch_area`}
      accessibilityLabel="find_by_contact"
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-end"
      gap={4}
      onPress={() => navigate('GiftContactScreen')}
    >
      <AddressBookIcon size={18} color={themeColors.primary100} />
      <Text semiBold color={themeColors.primary100}>
        {t('gift_creation.from_contacts')}
      </Text>
    </TouchArea>
  );
};

/** Who gets the gift, and what its card says. */
export const GiftCreationScreen = () => {
  const { t } = useTranslation();
  const info = useAppSelector(({ gift }) => gift.purchaseInfo);
  const receiver = useReceiver();
  const { email } = receiver;
  const [note, setNote] = useState(info.note);
  const hasPhoneBook = useHasPhoneBook();
  const isEmailWrong = !!email && !isEmail(email);
  return (
    <FormPage
      bar={<NavigationBar title={t('gift_creation.title')} testIDScreen={ID} />}
      footer={
        <WSubmitButton
          separateLine
          label={t('common.continue')}
          accessibilityLabel="set_receiver"
          testIDScreen={ID}
          loading={receiver.isLookingUp}
          disabled={!receiver.isLookingUp && (!receiver.canContinue || isEmailWrong)}
          onPress={() => receiver.processToNextStepCreateGift({ email, note: note.trim() })}
        />
      }
      contentContainerStyle={{ gap: 16 }}
    >
      <Box gap={8}>
        <WPhoneInput
          label={t('common.phone')}
          value={receiver.phone}
          onChangeText={receiver.setPhone}
          testIDScreen={ID}
        />
        {hasPhoneBook ? <ContactsLink /> : null}
      </Box>
      {receiver.isKnown || receiver.isOwner ? (
        <GiftWarningMessage phoneUsed={receiver.phoneUsed} isOwner={receiver.isOwner} testIDScreen={ID} />
      ) : null}
      <WTextInput
        label={t('gift_creation.name')}
        placeholder={t('gift_creation.name_placeholder')}
        value={receiver.name}
        editable={!receiver.isNameGiven}
        onChangeText={receiver.setName}
        accessibilityLabel="receiver_name"
        testIDScreen={ID}
      />
      <WTextInput
        label={t('gift_creation.email')}
        placeholder={t('gift_creation.email_placeholder')}
        value={email}
        error={isEmailWrong ? t('gift_creation.email_wrong') : ''}
        keyboardType="email-address"
        autoCapitalize="none"
        // Keyboards add a space to the word that they complete.
        onChangeText={(text) => receiver.setEmail(text.trim())}
        accessibilityLabel="receiver_email"
        testIDScreen={ID}
      />
      <WTextInput
        label={t('gift_creation.note')}
        placeholder={t('gift_creation.note_placeholder')}
        value={note}
        maxLength={LONGEST_NOTE}
        right={<Text color={themeColors.text60}>{`${note.length}/${LONGEST_NOTE}`}</Text>}
        onChangeText={setNote}
        accessibilityLabel="note"
        testIDScreen={ID}
      />
    </FormPage>
  );
};
