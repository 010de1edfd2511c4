/*
 * Lists the customer's premium payments, drawn with the same cardOf that ProductTab uses for the
 * pending ones. ManagementTab reads the list and renews it; this part adds the texts and what
 * stands in place of an empty list.
 */
import { EmptyDocument } from '@/assets/images/EmptyDocument';
import type { CursorList } from '@/core/hooks';
import type { InsuranceTransaction } from '@/core/insurance';
import { useTranslation } from '@/core/texts';
import { WCursorList } from '@/libs/ui';
import { cardOf } from '../../components/TransactionCard';
import { NothingYet } from './NothingYet';

/** Every premium that the customer has paid, or was asked for. */
export const TransactionHistortyTab = ({ list }: { list: CursorList<InsuranceTransaction> }) => {
  const { t } = useTranslation();
  return (
    <WCursorList
      list={list}
      renderRow={cardOf}
      what={t('insurance.management_screen.history_tab.what')}
      empty={
        <NothingYet
          picture={<EmptyDocument width={140} height={140} />}
          title={t('insurance.management_screen.history_tab.empty_state.title')}
        />
      }
      testIDScreen="is_history_tab"
    />
  );
};
