import { appGraphql, useWQuery } from '@/core/graphql';
import { useTranslation } from '@/core/texts';
import { readStateOf } from '@/core/utils';
import { WPlacePicker, type WPlacePickerProps } from './WPlacePicker';

export const GET_CITIES = appGraphql(`
  query get_cities {
    get_cities {
      name
      slug
      type
      name_with_type
      code
    }
  }
`);

export type WCityPickerProps = Pick<WPlacePickerProps, 'onSelect' | 'testIDScreen' | 'ref'>;

/** The sheet of cities; its owner opens and closes it. */
export const WCityPicker = (props: WCityPickerProps) => {
  const { t } = useTranslation();
  const { data, loading, refetch } = useWQuery(GET_CITIES);
  return (
    <WPlacePicker
      title={t('update_bank.choose_city')}
      places={data?.get_cities}
      state={readStateOf(data, loading)}
      onRetry={() => void refetch()}
      level="city"
      {...props}
    />
  );
};
