import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { goBack, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { stockCreateFRSAccountFlow, validateEmail } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  CloseButton,
  RichText,
  ScrollView,
  STButton,
  STOutlinedInput,
  STSafeAreaView,
  STText,
} from '@/libs/ui';

const Terms = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} borderRadius={16} marginVertical={16} backgroundColor={themeColors.primary5}>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
        {t('stock.TAndC')
          .split('<br/>')
          .map((paragraph, index) => (
            <RichText key={index} text={paragraph} />
          ))}
      </ScrollView>
    </Box>
  );
};

/** The terms of the own account, and the address for its news. Who has led here opens the account. */
export const STFRSTAndC = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { from_screen } = useRouteParams('STFRSTAndC');
  const [email, setEmail] = useState(useAppSelector(({ user }) => user?.email ?? ''));
  useEffect(() => logEvent('stock_visit_frs_tandc', { from_screen }), [logEvent, from_screen]);

  const agree = () => {
    goBack();
    logEvent('stock_confirm_frs_tandc');
    stockCreateFRSAccountFlow.onAgree?.({ email });
  };
  return (
    <STSafeAreaView>
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1, padding: 24, paddingTop: 12 }}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <STText bold size={24} lineHeight={32}>
            {t('stock.frs_t_and_c.terms_of_use')}
          </STText>
          <CloseButton size={24} onPress={goBack} />
        </Box>
        <Terms />
        <STOutlinedInput
          value={email}
          onChangeText={setEmail}
          keyboardType="email-address"
          autoCapitalize="none"
          placeholder={t('stock.frs_t_and_c.enter_email_placeholder')}
          leftIcon={<EnvelopeSimpleIcon size={20} color={themeColors.primary100} />}
        />
        <STButton
          title={t('stock.frs_t_and_c.read_and_agree')}
          accessibilityLabel="agree-t&c"
          marginTop={16}
          disabled={!validateEmail(email)}
          onPress={agree}
        />
      </KeyboardAvoidingView>
    </STSafeAreaView>
  );
};
