import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackHandler } from '@/core/hooks';
import { popTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Box, WButton, WLink, WPasswordInput, WTextInput, FormScreen, MessageText } from '@/libs/ui';
import { MultipleSessionConfirmPopup } from '../../components/MultipleSessionConfirmPopup';
import { SocialButtons } from './SocialButtons';
import { useSignIn } from './useSignIn';

const ID = 'sign_in_screen';

/** Whoever has just left the wallet mode does not return there. */
const useWayBack = () => {
  const fromWallet = useRouteParams('SignInScreen').from === 'zlp_app';
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !fromWallet }), [navigation, fromWallet]);
  useBackHandler(() => {
    if (fromWallet) popTo('WelcomeScreen');
    return fromWallet;
  });
  return fromWallet ? () => popTo('WelcomeScreen') : undefined;
};

export const SignInScreen = () => {
  const { t } = useTranslation();
  const { usesPassword, byPassword, social, ...signIn } = useSignIn();

  return (
    <FormScreen title={t('sign_in.title')} onBack={useWayBack()} testIDScreen={ID}>
      {social.error ? <MessageText marginTop={8}>{social.error}</MessageText> : null}
      <Box marginTop={24} gap={16}>
        <WTextInput
          bold
          autoFocus
          label={t('sign_in.username_input_label')}
          accessibilityLabel="username_input"
          keyboardType="email-address"
          autoComplete="username"
          textContentType="username"
          value={signIn.identifier}
          onChangeText={signIn.handleUsernameChange}
          testIDScreen={ID}
        />
        {usesPassword ? (
          <WPasswordInput
            bold
            label={t('sign_in.password_input_label')}
            accessibilityLabel="password_input"
            autoComplete="current-password"
            textContentType="password"
            labelRight={
              <WLink
                label={t('sign_in.forgot_password')}
                accessibilityLabel="forgot-password"
                onPress={signIn.handleForgotPasswordPress}
              />
            }
            value={byPassword.password}
            onChangeText={byPassword.setPassword}
            error={byPassword.isRejected ? t('sign_in.incorrect_error') : ''}
            testIDScreen={ID}
          />
        ) : null}
      </Box>
      <WButton
        marginTop={24}
        minHeight={48}
        label={usesPassword ? t('sign_in.login') : t('sign_in.send_otp')}
        accessibilityLabel={usesPassword ? 'login' : 'send_otp'}
        disabled={!signIn.isReady}
        loading={byPassword.isSending}
        onPress={signIn.handleSubmitPress}
      />
      <WLink
        alignSelf="center"
        marginTop={20}
        label={
          usesPassword ? t('sign_in.login_button_title_by_otp') : t('sign_in.login_button_title_by_password')
        }
        accessibilityLabel="switch-sign-in-method"
        onPress={signIn.toggleUsePassword}
      />
      <SocialButtons social={social} testIDScreen={ID} />
      <MultipleSessionConfirmPopup {...signIn.popup} />
    </FormScreen>
  );
};
