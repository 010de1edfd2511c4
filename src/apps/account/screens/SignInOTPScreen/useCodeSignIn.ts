import { Platform } from 'react-native';
import { sentOnce, useWMutation, type ApiError } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { device } from '@/platform/device';
import { SIGN_UP_V3 } from '../../api/signIn';
import { useDescribePhone } from '../../logic/describePhone';
import { useEnter } from '../../logic/useEnter';
import { useTakeOver } from '../../logic/useTakeOver';
import type { Contact } from '../../routes';

/** Signs a known customer in with the code that went to their phone number or e-mail address. */
export const useCodeSignIn = (input: string, type: Contact) => {
  const [signIn] = useWMutation(SIGN_UP_V3, { context: sentOnce() });
  const describePhone = useDescribePhone('SignInOTP');
  const enter = useEnter();
  const { offer, popup } = useTakeOver();

  const [submit, isSending] = useSending(async (code: string) => {
    const variables = {
      not_allow_signup: true,
      email: type === 'email' ? input : '',
      phone: type === 'phone' ? input : '',
      pin_code: code,
      platform: Platform.OS,
      source: 'apps',
      device: await device.getId().catch(() => ''),
      device_id: '',
      ...(await describePhone(code)),
    };
    try {
      const { data } = await signIn({ variables });
      enter(data?.signup_v3?.api_client, type);
    } catch (error) {
      if (!offer(error as ApiError, type)) showFailure(error);
    }
  });

  return { submit, isSending, popup };
};
