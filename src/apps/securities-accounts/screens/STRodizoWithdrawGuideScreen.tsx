import { useTranslation } from '@/core/texts';
import { WInstructionPages } from '@/libs/ui';

/** How to withdraw in the partner's own app. */
export const STRodizoWithdrawGuideScreen = () => {
  const { t } = useTranslation();
  return (
    <WInstructionPages
      title={t('stock.rodizo_withdrawl_instrustion.withdraw_instruction')}
      pictures="static/mavelo-apps-v2/stock/rodizo/rodizo_withdrawal_step"
      texts={[
        'stock.rodizo_withdrawl_instrustion.step_1',
        'stock.rodizo_withdrawl_instrustion.step_2',
        'stock.rodizo_withdrawl_instrustion.step_3',
      ]}
      testIDScreen="STRodizoWithdrawGuideScreen"
    />
  );
};
