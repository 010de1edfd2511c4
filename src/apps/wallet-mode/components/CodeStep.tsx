import { useRef } from 'react';
import { usePlacing } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Loading, NavigationBar, WOTPLayout } from '@/libs/ui';
import { codeHeaders, handleSendOTPError, useOTP, type OTPFlow } from '../api/codes';

interface CodeStepProps {
  phone: string;
  flow: OTPFlow;
  /** Of a code that was sent already. */
  requestId?: string;
  /** Does what the code confirms, with the headers that carry it; answers with the next step. */
  confirm: (headers: Record<string, string>) => Promise<unknown>;
  /** Leaves out the help with codes that don't arrive. */
  hideCommonError?: boolean;
  testIDScreen: string;
}

/** A screen that asks for the wallet's one-time code. Only the latest code counts. */
export const CodeStep = (props: CodeStepProps) => {
  const { phone, flow, requestId = '', confirm, hideCommonError, testIDScreen } = props;
  const { t } = useTranslation();
  const latest = useRef(requestId);
  const { sendOTP } = useOTP();
  const [submit, isSubmitting] = usePlacing(async (code: string) => {
    if (latest.current) return confirm(codeHeaders(code, latest.current));
    handleSendOTPError(undefined);
  });

  const send = async () => {
    try {
      const answer = await sendOTP(phone, flow);
      latest.current = answer.requestId ?? latest.current;
    } catch (error) {
      handleSendOTPError(error);
      throw error;
    }
  };

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar shadow={false} testIDScreen={testIDScreen} />
      <WOTPLayout
        useAsTemplate
        input={phone}
        receiveContent={t('zlp_app.verify_otp.receive_content')}
        enableAutoSendOTP={!requestId}
        onSendOTP={send}
        onSubmit={submit}
        submitButtonDisabled={isSubmitting}
        hideCommonError={hideCommonError}
        testIDScreen={testIDScreen}
      />
      <Loading useAsViewLayer loading={isSubmitting} testIDScreen={testIDScreen} />
    </Box>
  );
};
