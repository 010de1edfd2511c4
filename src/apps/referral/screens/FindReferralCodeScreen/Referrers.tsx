import { useEffect } from 'react';
import type { UserContact } from '@/core/contacts';
import { useTranslation } from '@/core/texts';
import { useLatest } from '@/core/utils';
import { BottomSheetFlatList, Text, usePagedList } from '@/libs/ui';
import { ReferralFriend } from '../../components/ReferralFriend';
import { useReferrers } from './useReferrers';

interface ReferrersProps {
  onChoose: (code: string, phone: string) => void;
  testIDScreen: string;
}

/** The people in the phone book who can have invited the customer, each with a button. */
export const Referrers = ({ onChoose, testIDScreen }: ReferrersProps) => {
  const { t } = useTranslation();
  const pages = useReferrers();
  const load = useLatest(pages.loadFirstTime);
  useEffect(() => void load.current(), [load]);
  const list = usePagedList({
    pages,
    what: t('find_referral_code.contacts'),
    emptyMessage: t('find_referral_code.nobody'),
    testIDScreen,
  });
  return (
    <BottomSheetFlatList
      {...list}
      refreshControl={undefined}
      ListHeaderComponent={
        <Text bold size={18} lineHeight={26} marginBottom={16}>
          {t('find_referral_code.who')}
        </Text>
      }
      data={pages.data?.docs}
      keyExtractor={({ contact_phone }: UserContact, index: number) => contact_phone ?? String(index)}
      renderItem={({ item }: { item: UserContact }) => (
        <ReferralFriend
          phone={item.contact_phone ?? ''}
          name={item.contact_name || (item.contact_phone ?? '')}
          code={item.contact_referral_code ?? ''}
          onPress={onChoose}
          testIDScreen={testIDScreen}
        />
      )}
    />
  );
};
