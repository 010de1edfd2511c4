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
      texts={['bank_transfer.instruction_1', 'bank_transfer.instruction_2', 'bank_transfer.instruction_3']}
      testIDScreen="bank_transfer_instruction_screen"
    />
  );
};
