import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple';
import { useState } from 'react';
import { goBack, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { stockCreateFRSAccountFlow, validateEmail } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STOutlinedInput, STTermsPage } from '@/libs/ui';

/** The terms of the own account, and the address for its news. Whoever has led here opens the account. */
export const STFRSTAndC = () => {
  const { t } = useTranslation();
  const { from_screen } = useRouteParams('STFRSTAndC');
  const [email, setEmail] = useState(useAppSelector(({ user }) => user?.email ?? ''));

  const agree = () => {
    goBack();
    void stockCreateFRSAccountFlow.agree({ email });
  };
  return (
    <STTermsPage fromScreen={from_screen} disabled={!validateEmail(email)} onAgree={agree}>
      <STOutlinedInput
        value={email}
        // Keyboards add a space to the word that they complete.
        onChangeText={(text) => setEmail(text.trim())}
        keyboardType="email-address"
        autoCapitalize="none"
        placeholder={t('stock.frs_t_and_c.enter_email_placeholder')}
        leftIcon={<EnvelopeSimpleIcon size={20} color={themeColors.primary100} />}
      />
    </STTermsPage>
  );
};
