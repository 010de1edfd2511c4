import { useEffect, useState } from 'react';
import { navigate } from '@/core/navigation';
import { useLogEvent } from '@/core/tracking';
import { isEmail, isPhoneNumber } from '@/core/utils';
import { useTakeOver } from '../../logic/useTakeOver';
import { usePasswordSignIn } from './usePasswordSignIn';
import { useSocialSignIn } from './useSocialSignIn';

const openRecovery = (identifier: string) => {
  if (isPhoneNumber(identifier)) navigate('ForgotPasswordInputPhoneScreen', { phone: identifier });
  else if (isEmail(identifier)) navigate('ForgotPasswordInputEmailScreen', { email: identifier });
  else navigate('ForgotPasswordInputPhoneScreen');
};

export const useSignIn = () => {
  const [identifier, setIdentifier] = useState('');
  const [usesPassword, setUsesPassword] = useState(false);
  const { offer, popup } = useTakeOver();
  const byPassword = usePasswordSignIn(offer);
  const social = useSocialSignIn(offer);
  const logEvent = useLogEvent();
  useEffect(() => logEvent('begin_login'), [logEvent]);

  const type = isPhoneNumber(identifier) ? 'phone' : 'email';
  const isValid = type === 'phone' || isEmail(identifier);

  return {
    identifier,
    setIdentifier,
    usesPassword,
    byPassword,
    social,
    popup,
    isReady: isValid && !byPassword.isSending && !(usesPassword && !byPassword.password),
    toggleUsePassword: () => {
      byPassword.reset();
      setUsesPassword(!usesPassword);
    },
    submit: () =>
      usesPassword
        ? byPassword.submit(identifier, type)
        : navigate('SignInOTPScreen', { input: identifier, type }),
    openRecovery: () => openRecovery(identifier),
  };
};
