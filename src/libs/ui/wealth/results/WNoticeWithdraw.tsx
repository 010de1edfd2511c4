import { ArrowUUpLeftIcon } from 'phosphor-react-native/src/icons/ArrowUUpLeft';
import { CalendarPlusIcon } from 'phosphor-react-native/src/icons/CalendarPlus';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { useTranslation } from '@/core/texts';
import type { BoxProps } from '../../atoms/Box';
import { NoteSection, type Note } from '../../templates/NoteSection';

const ALWAYS: Note[] = [
  { icon: ArrowUUpLeftIcon, content: 'w_notice_withdraw.you_cannot_cancel_withdraw' },
  { icon: CalendarPlusIcon, content: 'w_notice_withdraw.create_new_transaction_after_done_the_previous' },
];
const TO_A_BANK: Note = { icon: ClockIcon, content: 'w_notice_withdraw.about_large_transaction' };

export interface WNoticeWithdrawProps extends BoxProps {
  paymentMethod?: string;
}

/** What the customer should know before withdrawing. */
export const WNoticeWithdraw = ({ paymentMethod, ...card }: WNoticeWithdrawProps) => {
  const { t } = useTranslation();
  const rows = paymentMethod === 'flexible_savings' ? ALWAYS : [...ALWAYS, TO_A_BANK];
  return <NoteSection label={t('w_notice_withdraw.note')} rows={rows} {...card} />;
};
