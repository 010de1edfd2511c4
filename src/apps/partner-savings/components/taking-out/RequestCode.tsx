import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Loading, NavigationBar, WOTPLayout, WUnclearResult } from '@/libs/ui';
import { showContractTransactions } from '../../logic/withdrawSteps';
import {
  useSavingsConfirmWithdrawalContract,
  type RequestCodeOptions,
} from './useSavingsConfirmWithdrawalContract';

interface RequestCodeProps extends RequestCodeOptions {
  title: string;
  testIDScreen: string;
}

/** Confirms money from a contract with the code that the partner has sent. */
export const RequestCode = ({ title, testIDScreen, ...options }: RequestCodeProps) => {
  const { t } = useTranslation();
  const phone = useAppSelector(({ user }) => user?.phone);
  const { sendCode, savingsConfirmWithdrawalContract, isConfirming, isUnclear } =
    useSavingsConfirmWithdrawalContract(options);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      {isUnclear ? (
        <WUnclearResult
          title={t('sa_kafi_otp_input.unclear_title')}
          description={t('sa_kafi_otp_input.unclear_description')}
          label={t('sa_kafi_otp_input.unclear_label')}
          accessibilityLabel="see-transactions"
          testIDScreen={testIDScreen}
          onPress={() => showContractTransactions(options.contractId)}
        />
      ) : (
        <WOTPLayout
          useAsTemplate
          input={phone ?? ''}
          type="phone"
          receiveContent={t('sa_kafi_open_account.receive_content')}
          onSendOTP={sendCode}
          onSubmit={savingsConfirmWithdrawalContract}
          testIDScreen={testIDScreen}
        />
      )}
      <Loading loading={isConfirming} testIDScreen={testIDScreen} />
    </Box>
  );
};
