import { useEffect, useState } from 'react';
import { navigate } from '@/core/navigation';
import { useLogEvent } from '@/core/tracking';
import { isEmail, readPhoneNumber } from '@/core/utils';
import { useTakeOver } from '../../logic/useTakeOver';
import { usePasswordSignIn } from './usePasswordSignIn';
import { useSocialSignIn } from './useSocialSignIn';

/** What the customer has typed; phones fill in more than the number or the address itself. */
const readIdentifier = (text: string) => {
  const phone = readPhoneNumber(text);
  if (phone) return { type: 'phone', contact: phone } as const;
  const email = text.trim();
  return { type: 'email', contact: isEmail(email) ? email : '' } as const;
};

const openRecovery = ({ type, contact }: ReturnType<typeof readIdentifier>) => {
  if (type === 'phone') navigate('ForgotPasswordInputPhoneScreen', { phone: contact });
  else if (contact) navigate('ForgotPasswordInputEmailScreen', { email: contact });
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

  const read = readIdentifier(identifier);
  const { type, contact } = read;

  return {
    identifier,
    handleUsernameChange: setIdentifier,
    usesPassword,
    byPassword,
    social,
    popup,
    isReady: !!contact && !(usesPassword && !byPassword.password),
    toggleUsePassword: () => {
      byPassword.reset();
      setUsesPassword(!usesPassword);
    },
    handleSubmitPress: () =>
      usesPassword ? byPassword.submit(contact, type) : navigate('SignInOTPScreen', { input: contact, type }),
    handleForgotPasswordPress: () => openRecovery(read),
  };
};
