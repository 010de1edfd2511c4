import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { Config } from '@/core/config';
import { sentOnce, useWMutation, type ApiError } from '@/core/graphql';
import { describeFailure, showFailure } from '@/core/toast';
import { appleSignIn } from '@/platform/apple-sign-in';
import { googleSignIn } from '@/platform/google-sign-in';
import { SOCIAL_SIGN_IN } from '../../api/signIn';
import { describePhone } from '../../logic/describePhone';
import { useEnter } from '../../logic/useEnter';
import type { useTakeOver } from '../../logic/useTakeOver';

type Provider = 'google' | 'apple';

const useIsAppleOffered = () => {
  const [isOffered, setIsOffered] = useState(false);
  useEffect(() => {
    appleSignIn.isAvailable().then(setIsOffered, () => undefined);
  }, []);
  return isOffered;
};

const configureGoogle = () => {
  try {
    googleSignIn.configure(Config.RN_GOOGLE_OAUTH_CLIENT_ID);
  } catch {
    // The sign-in itself tells what is wrong.
  }
};

/** Signs in with a Google account or an Apple ID. */
export const useSocialSignIn = (offerTakeOver: ReturnType<typeof useTakeOver>['offer']) => {
  const [error, setError] = useState('');
  const [signIn] = useWMutation(SOCIAL_SIGN_IN, { context: sentOnce() });
  const enter = useEnter();
  const isAppleOffered = useIsAppleOffered();
  useEffect(configureGoogle, []);

  const fail = (error: ApiError, provider: Provider) => {
    if (offerTakeOver(error, provider)) return;
    setError(describeFailure(error));
  };

  const handleSocialSignIn = async (type: Provider, code: string | null) => {
    const phone = await describePhone('SignInSocial');
    const variables = { type, code: code ?? '', platform: Platform.OS, source: 'apps', ...phone };
    try {
      const { data } = await signIn({ variables });
      enter(data?.social_sign_in_v3?.client, type);
    } catch (error) {
      fail(error as ApiError, type);
    }
  };

  const handleGoogleSignIn = async () => {
    try {
      const choice = await googleSignIn.signIn();
      if (choice.status !== 'chosen') return;
      await handleSocialSignIn('google', choice.serverAuthCode);
      // Else the next sign-in would take the same account unasked, whoever holds the phone by then.
      googleSignIn.signOut().catch(() => undefined);
    } catch (error) {
      showFailure(error);
    }
  };

  const handleAppleSignIn = async () => {
    const choice = await appleSignIn.signIn().catch(() => undefined);
    if (choice) await handleSocialSignIn('apple', choice.identityToken);
  };

  return { error, isAppleOffered, handleGoogleSignIn, handleAppleSignIn };
};
