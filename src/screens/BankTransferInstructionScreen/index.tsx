import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { WInstructionPages } from '@/libs/ui';

export interface BankTransferInstructionScreenParams {
  /** "saving" shows a payment for savings, every other value one into a stock account. */
  variant?: string;
}

/** How to pay by bank transfer, in three pictures. */
export const BankTransferInstructionScreen = () => {
  const { variant = 'saving' } = useRouteParams('BankTransferInstructionScreen');
  const { t } = useTranslation();
  const product = variant === 'saving' ? 'saving' : 'stock';
  return (
    <WInstructionPages
      title={t('bank_transfer.transfer_instruction')}
      pictures={`static/mavelo-apps-v2/bank-instructions/bank_transfer_instruction_${product}`}
      pages={[
        { title: 'bank_transfer.step_1', text: 'bank_transfer.instruction_1' },
        { title: 'bank_transfer.step_2', text: 'bank_transfer.instruction_2' },
        { title: 'bank_transfer.step_3', text: 'bank_transfer.instruction_3' },
      ]}
      testIDScreen="bank_transfer_instruction_screen"
    />
  );
};
