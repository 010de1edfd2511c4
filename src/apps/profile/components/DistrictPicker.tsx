import { useTranslation } from '@/core/texts';
import { readStateOf } from '@/core/utils';
import { WPlacePicker, type WPlacePickerProps } from '@/libs/ui';
import { useDistricts } from '../api/address';

type DistrictPickerProps = Pick<WPlacePickerProps, 'onSelect' | 'testIDScreen' | 'ref'> & {
  city_code?: string | null;
};

/** The sheet of a city's districts. */
export const DistrictPicker = ({ city_code, ...sheet }: DistrictPickerProps) => {
  const { t } = useTranslation();
  const { data, loading, refetch } = useDistricts(city_code);
  return (
    <WPlacePicker
      title={t('update_address.choose_district')}
      places={data?.get_districts}
      state={readStateOf(data, loading)}
      onRetry={() => void refetch()}
      level="district"
      {...sheet}
    />
  );
};
