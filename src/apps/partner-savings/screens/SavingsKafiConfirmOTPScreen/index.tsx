import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Loading, WOTPLayout } from '@/libs/ui';
import { useSavingsCheckOTP } from './useSavingsCheckOTP';

const ID = 'savings_kafi_confirm_otp_screen';

/** The code that confirms the new account at the partner. */
export const SavingsKafiConfirmOTPScreen = () => {
  const { t } = useTranslation();
  const phone = useAppSelector(({ user }) => user?.phone);
  const { send, savingsCheckOTP, isConfirming } = useSavingsCheckOTP();
  return (
    <>
      <WOTPLayout
        useAsTemplate
        input={phone ?? ''}
        type="phone"
        receiveContent={t('sa_kafi_open_account.receive_content')}
        onSendOTP={send}
        onSubmit={savingsCheckOTP}
        testIDScreen={ID}
      />
      <Loading loading={isConfirming} testIDScreen={ID} />
    </>
  );
};
