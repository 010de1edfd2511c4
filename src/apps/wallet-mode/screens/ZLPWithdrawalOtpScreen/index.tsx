import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { UnclearOutcome } from '../../api/calls';
import { codeErrorText, OTPFlow, showRefusal } from '../../api/codes';
import { withdrawBankTransfer } from '../../api/savings';
import { CodeStep } from '../../components/CodeStep';
import { Unclear } from '../../components/Unclear';

const ID = 'zlp_withdrawal_otp_screen';

/** The code that sends the withdrawal. */
export const ZLPWithdrawalOtpScreen = () => {
  const { t } = useTranslation();
  const { phone, accountId: accountPid, amount, accountNumber } = useRouteParams('ZLPWithdrawalOtpScreen');
  const [isUnclear, setIsUnclear] = useState(false);

  const [confirm] = usePlacing(async (headers: Record<string, string>) => {
    try {
      const taken = await withdrawBankTransfer({ accountPid, amount, accountNumber }, headers);
      const { code, createdAt, totalAmount } = taken.transaction;
      return () =>
        replaceSteps(
          ['ZLPWithdrawalInputScreen', 'ZLPWithdrawalConfirmScreen', 'ZLPWithdrawalOtpScreen'],
          'ZLPWithdrawalSuccess',
          { code, createdAt, amount: totalAmount, productName: taken.productType },
        );
    } catch (error) {
      if (error instanceof UnclearOutcome) setIsUnclear(true);
      else showRefusal('zlp_withdrawal_otp.error', error, codeErrorText(error));
    }
  });

  if (isUnclear)
    return <Unclear title={t('zlp_withdrawal_confirm.title')} wish="withdraw" testIDScreen={ID} />;
  return <CodeStep phone={phone} flow={OTPFlow.WITHDRAW} confirm={confirm} testIDScreen={ID} />;
};
