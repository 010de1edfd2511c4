import { PartnerProductCode } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong, inPercent } from '@/core/utils';
import { Loading, Text, TSPopupMessage, WKeypadScreen } from '@/libs/ui';
import { useWithdrawInput } from './useWithdrawInput';

const ID = 'savings_kafi_withdraw_input_screen';

/** How much the customer takes out of a contract. */
export const SavingsKafiWithdrawInputScreen = () => {
  const { t } = useTranslation();
  const input = useWithdrawInput();
  const { contract, available, amount, error, fullAmount, systemError } = input;
  const isWithoutTerm = contract.product?.code === PartnerProductCode.KF_SEVEN;
  return (
    <>
      <WKeypadScreen
        title={t('saving_kafi_contract.method_withdraw')}
        inputLabel={t('common.amount_input')}
        inputPlaceholder={t('sa_kafi_input.required_min_amount', { amount: inDong(input.least) })}
        error={error}
        value={amount}
        onChangeValue={input.changeAmount}
        disabled={!!error}
        onConfirm={input.confirm}
        accessibilityLabel="saving_deposit_now"
        testIDScreen={ID}
      >
        <Text marginTop={8} color={themeColors.text70}>
          {`${t('common.current_balance')}: `}
          <Text bold color={themeColors.primary100}>
            {inDong(available)}
          </Text>
        </Text>
      </WKeypadScreen>
      <TSPopupMessage
        visible={fullAmount.isVisible}
        title={t('sa_kafi_input.withdraw_full_amount_title')}
        description={
          isWithoutTerm
            ? t('sa_kafi_input.flexible_withdraw_full_amount_description')
            : t('sa_kafi_input.term_withdraw_full_amount_description', {
                rate: inPercent(contract.penalty_rate),
              })
        }
        buttonLabel={t('common.continue')}
        secondaryButtonLabel={t('common.cancel')}
        onPressButton={input.handleGoToSettleConfirmFlow}
        onPressSecondaryButton={fullAmount.onHide}
        onClose={fullAmount.onHide}
      />
      <TSPopupMessage
        visible={systemError.isVisible}
        title={t('sa_kafi_input.system_error_title')}
        description={t('sa_kafi_input.system_error_description')}
        buttonLabel={t('sa_kafi_input.understood')}
        onPressButton={systemError.leave}
        onClose={systemError.leave}
      />
      <Loading loading={input.isAsking} useAsViewLayer testIDScreen={ID} />
    </>
  );
};
