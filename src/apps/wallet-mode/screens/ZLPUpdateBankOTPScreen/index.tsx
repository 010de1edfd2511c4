import { navigate, popTo, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { addBankAccount } from '../../api/bankAccounts';
import { ZLPError } from '../../api/calls';
import { handleSendOTPError, isCodeError, OTPFlow, wasSignedOut } from '../../api/codes';
import { CodeStep } from '../../components/CodeStep';

/** The code that adds a bank account. */
export const ZLPUpdateBankOTPScreen = () => {
  const { accountNumber, bankCode, fromScreen } = useRouteParams('ZLPUpdateBankOTPScreen');
  const phone = useAppSelector(({ zlp }) => zlp.phone);

  const correct = (error?: unknown) => {
    const result = error instanceof ZLPError ? error.message : 'unknown';
    navigate('ZLPAddBankScreen', { result, fromScreen });
  };
  const confirm = async (headers: Record<string, string>) => {
    try {
      const added = await addBankAccount({ bankCode, accountNumber }, headers);
      if (!added.accountNumber) return () => correct();
      return () => (fromScreen ? popTo(fromScreen) : navigate('ZLPBankManagementScreen'));
    } catch (error) {
      if (isCodeError(error)) handleSendOTPError(error);
      else if (!wasSignedOut(error)) return () => correct(error);
    }
  };

  return (
    <CodeStep
      phone={phone}
      flow={OTPFlow.UPDATE_BANK_ACCOUNT}
      confirm={confirm}
      hideCommonError
      testIDScreen="zlp_update_bank_otp_screen"
    />
  );
};
