import { useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { isEmail } from '@/core/utils';
import { WTextInput } from '@/libs/ui';
import { ContactForm } from '../../components/ContactForm';

const ID = 'update_email_input_screen';

export const UpdateEmailInputScreen = () => {
  const { t } = useTranslation();
  const step = useRouteParams('UpdateEmailInputScreen');
  const [email, setEmail] = useState('');
  return (
    <ContactForm
      kind="email"
      title="Email"
      submitLabel={t('update_info.update')}
      value={email}
      isValid={isEmail(email)}
      step={step}
      testIDScreen={ID}
    >
      <WTextInput
        label="Email"
        value={email}
        // Keyboards add a space to the word that they complete.
        onChangeText={(text) => setEmail(text.trim())}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        placeholder="minhanh@email.com"
        accessibilityLabel="email_input"
        error={email && !isEmail(email) ? t('update_info.invalid_email') : ''}
        testIDScreen={ID}
      />
    </ContactForm>
  );
};
