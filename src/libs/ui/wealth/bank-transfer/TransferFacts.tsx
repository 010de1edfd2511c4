import { useTranslation } from '@/core/texts';
import { formatDate, formatNumber } from '@/core/utils';
import { WInfoBox } from '../info/WInfoBox';
import { WInfoBoxItem } from '../info/WInfoBoxItem';

export interface TransferFactsProps {
  code?: string;
  /** What the code belongs to, if not to the transaction. */
  codeName?: string;
  /** Missing while it is not known; "" where there is none. */
  createdAt?: Date | string;
  /** In dong; missing while it is not known. */
  amount?: number;
}

/** An order that is paid by bank transfer, in short. */
export const TransferFacts = ({ code, codeName, createdAt, amount }: TransferFactsProps) => {
  const { t } = useTranslation();
  const facts = [
    [codeName ?? t('bank_transfer.code'), code],
    ...(createdAt === '' ? [] : [[t('bank_transfer.created_at'), formatDate(createdAt)]]),
    [t('bank_transfer.payment_method'), t('bank_transfer.bank_transfer_method')],
    [
      t('bank_transfer.transfer_amount'),
      amount === undefined ? undefined : formatNumber(amount, { showCurrency: true }),
    ],
  ];
  return (
    <WInfoBox>
      {facts.map(([name, value]) => (
        <WInfoBoxItem
          key={name}
          leftComponent={{ top: { text: name } }}
          rightComponent={{ top: { text: value || undefined } }}
        />
      ))}
    </WInfoBox>
  );
};
