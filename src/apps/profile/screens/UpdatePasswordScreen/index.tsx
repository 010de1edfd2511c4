import { KeyIcon } from 'phosphor-react-native/src/icons/Key';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Center,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TypingPage,
  WPasswordInput,
  WSubmitButton,
} from '@/libs/ui';
import { usePasswordChange } from './usePasswordChange';

const ID = 'update_password_screen';

/** A first password comes from the recovery, which asks for a code instead of the current one. */
const NoPasswordYet = () => {
  const { t } = useTranslation();
  const create = () => {
    const { phone, email } = store.getState().user ?? {};
    if (phone || !email) navigate('ForgotPasswordInputPhoneScreen', { phone: phone ?? '' });
    else navigate('ForgotPasswordInputEmailScreen', { email });
  };
  return (
    <>
      <Center flex={1} paddingHorizontal={32}>
        <Center width={72} height={72} borderRadius={36} backgroundColor={themeColors.primary10}>
          <KeyIcon size={36} color={themeColors.primary100} />
        </Center>
        <Text bold size={18} lineHeight={26} marginTop={20} textAlign="center">
          {t('update_password.none_title')}
        </Text>
        <Text marginTop={8} textAlign="center" color={themeColors.text70}>
          {t('update_password.none_text')}
        </Text>
      </Center>
      <WSubmitButton
        label={t('update_password.create')}
        accessibilityLabel="create_password"
        onPress={create}
        testIDScreen={ID}
      />
    </>
  );
};

const FIELDS = [
  ['old_password', 'update_password.password', 'current-password'],
  ['new_password', 'update_password.new_password', 'new-password'],
  ['confirm_password', 'update_password.confirm_password', 'new-password'],
] as const;

const PasswordForm = ({ change }: { change: ReturnType<typeof usePasswordChange> }) => {
  const { t } = useTranslation();
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}
      >
        {FIELDS.map(([name, label, autoComplete]) => (
          <WPasswordInput
            key={name}
            label={t(label)}
            value={change.passwords[name]}
            onChangeText={change.setPassword(name)}
            autoComplete={autoComplete}
            accessibilityLabel={name}
            testIDScreen={ID}
          />
        ))}
      </ScrollView>
      <WSubmitButton
        label={t('update_password.label_button')}
        accessibilityLabel="update_password"
        disabled={!change.isComplete}
        loading={change.isSending}
        onPress={change.submit}
        testIDScreen={ID}
      />
    </>
  );
};

export const UpdatePasswordScreen = () => {
  const { t } = useTranslation();
  const change = usePasswordChange();
  return (
    <TypingPage>
      <NavigationBar title={t('update_password.header')} testIDScreen={ID} />
      {change.hasNone ? <NoPasswordYet /> : <PasswordForm change={change} />}
    </TypingPage>
  );
};
