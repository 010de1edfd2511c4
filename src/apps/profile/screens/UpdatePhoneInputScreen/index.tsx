import { useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { isPhoneNumber } from '@/core/utils';
import { WPhoneInput } from '@/libs/ui';
import { ContactForm } from '../../components/ContactForm';

const ID = 'update_phone_input_screen';

export const UpdatePhoneInputScreen = () => {
  const { t } = useTranslation();
  const { phone: given = '', ...step } = useRouteParams('UpdatePhoneInputScreen');
  const [phone, setPhone] = useState(given);
  return (
    <ContactForm
      kind="phone"
      title={t('common.phone')}
      submitLabel={t(step.useAsTemplate ? 'update_info.update' : 'forgot_password.send_otp')}
      value={phone}
      isValid={isPhoneNumber(phone)}
      step={step}
      testIDScreen={ID}
    >
      <WPhoneInput label={t('common.phone')} value={phone} onChangeText={setPhone} testIDScreen={ID} />
    </ContactForm>
  );
};
