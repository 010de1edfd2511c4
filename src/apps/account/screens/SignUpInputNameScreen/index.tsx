import { useState } from 'react';
import { useAppSelector } from '@/core/state';
import { Trans, useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { isEmpty } from '@/core/utils';
import { Box, Text, TextInput, WSubmitButton, FormScreen } from '@/libs/ui';
import { MultipleSessionConfirmPopup } from '../../components/MultipleSessionConfirmPopup';
import { RegisterLimitModal } from './RegisterLimitModal';
import { useSignUp } from './useSignUp';

const ID = 'sign_up_input_name_screen';
const LONGEST = 200;

const isName = (text: string) => !isEmpty(text) && text.length <= LONGEST;

const Label = ({ text }: { text: TextKey }) => (
  <Trans i18nKey={text} components={{ destructive: <Text color={themeColors.destructiveText} /> }} />
);

/** The label without its asterisk, which is marked up. */
const spoken = (label: string) => label.split(' <')[0];

export const SignUpInputNameScreen = () => {
  const { t } = useTranslation();
  const earlier = useAppSelector((state) => state.auth);
  const [lastName, setLastName] = useState(earlier.lastName);
  const [firstName, setFirstName] = useState(earlier.firstName);
  const { submit, isSending, popup, isLimitReached, setIsLimitReached } = useSignUp();

  return (
    <FormScreen
      title={t('sign_up_input_name.what_is_your_name')}
      footer={
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="confirm_name"
          disabled={!isName(lastName) || !isName(firstName)}
          loading={isSending}
          onPress={() => submit(firstName, lastName)}
          testIDScreen={ID}
        />
      }
      testIDScreen={ID}
    >
      <Text marginTop={8} color={themeColors.text70}>
        {t('sign_up_input_name.please_input_correct_name_in_indentity')}
      </Text>
      <Box marginTop={24} gap={16}>
        <TextInput
          label={<Label text="sign_up_input_name.last_name_label" />}
          aria-label={spoken(t('sign_up_input_name.last_name_label'))}
          placeholder={t('sign_up_input_name.last_name_desc')}
          accessibilityLabel="last_name_input"
          autoCapitalize="words"
          autoComplete="family-name"
          textContentType="familyName"
          value={lastName}
          onChangeText={setLastName}
          testIDScreen={ID}
        />
        <TextInput
          label={<Label text="sign_up_input_name.first_name_label" />}
          aria-label={spoken(t('sign_up_input_name.first_name_label'))}
          placeholder={t('sign_up_input_name.first_name_desc')}
          accessibilityLabel="first_name_input"
          autoCapitalize="words"
          autoComplete="given-name"
          textContentType="givenName"
          value={firstName}
          onChangeText={setFirstName}
          testIDScreen={ID}
        />
      </Box>
      <RegisterLimitModal isVisible={isLimitReached} onChangeIsVisible={setIsLimitReached} />
      <MultipleSessionConfirmPopup {...popup} />
    </FormScreen>
  );
};
