/*
 * Shows three illustrated steps for withdrawing in the partner's own app; titles and texts of the
 * steps are handed over as text keys, while the heading is translated here, and the order of the
 * pages is the order of the steps.
 */
import { useTranslation } from '@/core/texts';
import { WInstructionPages } from '@/libs/ui';

/** How to withdraw in the partner's own app. */
export const STRodizoWithdrawGuideScreen = () => {
  const { t } = useTranslation();
  return (
    <WInstructionPages
      title={t('stock.rodizo_withdrawl_instrustion.withdraw_instruction')}
      pictures="static/mavelo-apps-v2/stock/rodizo/rodizo_withdrawal_step"
      pages={[
        {
          title: 'bank_transfer.step_1',
          text: 'stock.rodizo_withdrawl_instrustion.step_1',
        },
        {
          title: 'bank_transfer.step_2',
          text: 'stock.rodizo_withdrawl_instrustion.step_2',
        },
        {
          title: 'bank_transfer.step_3',
          text: 'stock.rodizo_withdrawl_instrustion.step_3',
        },
      ]}
      testIDScreen="STRodizoWithdrawGuideScreen"
    />
  );
};
