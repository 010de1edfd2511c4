import type { Ref } from 'react';
import { useTranslation } from '@/core/texts';
import { BANKS, BankSheet, type Bank, type BottomSheetRef } from '@/libs/ui';

interface BankPickerProps {
  /** The owner closes the sheet. */
  onSelect: (bank: Bank) => void;
  ref?: Ref<BottomSheetRef | null>;
}

/** The sheet in which customers say where their account is. */
export const BankPicker = (props: BankPickerProps) => {
  const { t } = useTranslation();
  return (
    <BankSheet
      banks={BANKS}
      title={t('update_bank.choose_bank')}
      searchHint={t('update_bank.input_bank')}
      caption={t('update_bank.quick_bank_content')}
      emptyMessage={t('update_bank.empty')}
      height="95%"
      {...props}
    />
  );
};
