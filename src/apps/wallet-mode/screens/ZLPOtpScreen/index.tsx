import { use } from 'react';
import { useDisclosure, usePreload } from '@/core/hooks';
import { goBack, resetTo, RouteScreens, useRouteParams } from '@/core/navigation';
import type { WalletTokens } from '@/core/session/walletApi';
import { usePost, ZLPError } from '../../api/calls';
import { handleSendOTPError, OTPFlow, WITHOUT_WALLET } from '../../api/codes';
import { CodeStep } from '../../components/CodeStep';
import { Notice } from '../../components/Notice';
import { enterWallet } from '../../logic/session';

export const ZLPOtpScreen = () => {
  const { phone, requestId } = useRouteParams('ZLPOtpScreen');
  const { isVisible, onShow, onHide } = useDisclosure();
  const { post: signIn } = usePost<WalletTokens>('/auth/login');

  usePreload(use(RouteScreens).ZLPHomeScreen?.preload);

  const confirm = async (headers: Record<string, string>) => {
    try {
      const tokens = await signIn(undefined, { headers });
      await enterWallet(phone, tokens);
      resetTo('ZLPHomeScreen');
    } catch (error) {
      if (error instanceof ZLPError && WITHOUT_WALLET.includes(error.message)) onShow();
      else handleSendOTPError(error);
    }
  };
  const askForOther = () => {
    onHide();
    goBack();
  };

  return (
    <>
      <CodeStep
        phone={phone}
        flow={OTPFlow.LOGIN}
        requestId={requestId}
        confirm={confirm}
        testIDScreen="zlp_otp_screen"
      />
      <Notice
        visible={isVisible}
        onClose={askForOther}
        title="zlp_app.verify_otp.user_not_found_alert_title"
        description="zlp_app.verify_otp.user_not_found_alert_description"
        button="zlp_app.verify_otp.user_not_found_alert_button"
      />
    </>
  );
};
