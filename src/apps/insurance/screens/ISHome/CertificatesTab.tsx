/*
 * Lists the customer's policies as certificate cards. ManagementTab reads the list and renews it;
 * this part only tells WCursorList how to draw a row, what to show when there are none, and to
 * hold the place with cards 156 high.
 */
import { SearchFolder } from '@/assets/images/SearchFolder';
import type { CursorList } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { WCursorList, WPlaceholderCards } from '@/libs/ui';
import type { InsurancePolicy } from '../../api/policies';
import { certificateOf } from '../../components/CertificateCard';
import { NothingYet } from './NothingYet';

/** The customer's policies. */
export const CertificatesTab = ({ list }: { list: CursorList<InsurancePolicy> }) => {
  const { t } = useTranslation();
  return (
    <WCursorList
      list={list}
      renderRow={certificateOf}
      what={t('insurance.management_screen.cert_tab.what')}
      empty={
        <NothingYet
          picture={<SearchFolder width={140} height={140} />}
          title={t('insurance.management_screen.cert_tab.empty_state.title')}
        />
      }
      placeholder={<WPlaceholderCards height={156} />}
      testIDScreen="is_certificates_tab"
    />
  );
};
