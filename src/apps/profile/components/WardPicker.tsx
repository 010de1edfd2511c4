import { useTranslation } from '@/core/texts';
import { readStateOf } from '@/core/utils';
import { WPlacePicker, type WPlacePickerProps } from '@/libs/ui';
import { useWards } from '../api/address';

type WardPickerProps = Pick<WPlacePickerProps, 'onSelect' | 'testIDScreen' | 'ref'> & {
  district_code?: string | null;
};

/** The sheet of a district's wards. */
export const WardPicker = ({ district_code, ...sheet }: WardPickerProps) => {
  const { t } = useTranslation();
  const { data, loading, refetch } = useWards(district_code);
  return (
    <WPlacePicker
      title={t('update_address.choose_ward')}
      places={data?.get_wards}
      state={readStateOf(data, loading)}
      onRetry={() => void refetch()}
      level="ward"
      {...sheet}
    />
  );
};
