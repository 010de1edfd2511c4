import { useState } from 'react';
import { useWMutation, type ApiError } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { SIGN_IN_V2 } from '../../api/signIn';
import { describePhone } from '../../logic/describePhone';
import { useEnter } from '../../logic/useEnter';
import type { useTakeOver } from '../../logic/useTakeOver';
import type { Contact } from '../../routes';

/** Signs in with a password. `isRejected` stays until the customer begins anew. */
export const usePasswordSignIn = (offerTakeOver: ReturnType<typeof useTakeOver>['offer']) => {
  const [password, setPassword] = useState('');
  const [isRejected, setIsRejected] = useState(false);
  const [signIn] = useWMutation(SIGN_IN_V2);
  const enter = useEnter();

  const fail = (error: ApiError, method: Contact) => {
    if (offerTakeOver(error, method)) return;
    showFailure(error);
    // Without an answer of the server nobody knows whether the password is right.
    setIsRejected(!!error.graphQLErrors);
  };

  const [submit, isSending] = useSending(async (identifier: string, method: Contact) => {
    const phone = await describePhone('SignInPassword');
    try {
      const { data } = await signIn({ variables: { email: identifier, password, ...phone } });
      enter(data?.signin_v2, method);
    } catch (error) {
      fail(error as ApiError, method);
    }
  });

  const reset = () => {
    setPassword('');
    setIsRejected(false);
  };
  return { password, setPassword, isRejected, submit, isSending, reset };
};
