import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Loading, WOTPLayout } from '@/libs/ui';
import { useContractBack } from '../../logic/useContractBack';
import { useSignContract } from './useSignContract';

const ID = 'contract_otp_input_screen';

/** The code with which the customer signs the contract. */
export const ContractOTPInputScreen = () => {
  const { t } = useTranslation();
  const { preventGoBack = false, type, input = '' } = useRouteParams('ContractOTPInputScreen');
  const [sign, isSigning] = useSignContract();
  useContractBack(preventGoBack);
  return (
    <>
      <WOTPLayout
        input={input}
        type={type}
        receiveContent={t('contract_otp_input.description')}
        alternateEmailAPI
        // The boxes are emptied at once, and wait for another code if this one is refused.
        onSubmit={(code) => void sign(code)}
        submitButtonDisabled={isSigning}
        testIDScreen={ID}
      />
      <Loading loading={isSigning} useAsViewLayer testIDScreen={ID} />
    </>
  );
};
