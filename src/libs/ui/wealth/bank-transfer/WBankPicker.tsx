import { useTranslation } from '@/core/texts';
import { DEEP_LINK_BANKS, type DeepLinkBank } from '../../constants/banks';
import { BankSheet, type BankSheetProps } from './BankSheet';

export type WBankPickerProps = Pick<BankSheetProps<DeepLinkBank>, 'onSelect' | 'titlePosition' | 'ref'> & {
  title?: string;
};

/** The sheet in which customers name their own bank, whose app makes the transfer. */
export const WBankPicker = ({ title, ...sheet }: WBankPickerProps) => {
  const { t } = useTranslation();
  return (
    <BankSheet
      banks={DEEP_LINK_BANKS}
      title={title || t('bank_qr_picker.choose_bank')}
      searchHint={t('bank_qr_picker.input_bank')}
      emptyMessage={t('bank_qr_picker.empty')}
      {...sheet}
    />
  );
};
