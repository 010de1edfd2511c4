import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { Box, WPasswordInput, WSubmitButton, FormScreen } from '@/libs/ui';
import { useResetPassword } from './useResetPassword';

const ID = 'forgot_password_reset_screen';

export const ForgotPasswordResetScreen = () => {
  const { t } = useTranslation();
  const [password, setPassword] = useState('');
  const [repetition, setRepetition] = useState('');
  const [submit, isSending] = useResetPassword();
  const areBothTyped = !!password && !!repetition;
  const field = { autoComplete: 'new-password', textContentType: 'newPassword', testIDScreen: ID } as const;

  return (
    <FormScreen
      title={t('forgot_password.reset_pass')}
      footer={
        <WSubmitButton
          label={t('common.confirm')}
          accessibilityLabel="confirm_reset_pass"
          disabled={!areBothTyped || password !== repetition}
          loading={isSending}
          onPress={() => submit(password, repetition)}
          testIDScreen={ID}
        />
      }
      testIDScreen={ID}
    >
      <Box marginTop={24} gap={16}>
        <WPasswordInput
          {...field}
          label={t('forgot_password.new_pass')}
          accessibilityLabel="new_password"
          value={password}
          onChangeText={setPassword}
        />
        <WPasswordInput
          {...field}
          label={t('forgot_password.confirm_pass')}
          accessibilityLabel="confirm_password"
          value={repetition}
          onChangeText={setRepetition}
          error={areBothTyped && password !== repetition ? t('forgot_password.not_match') : ''}
        />
      </Box>
    </FormScreen>
  );
};
