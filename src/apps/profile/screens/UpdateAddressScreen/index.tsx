import type { Place } from '@/core/state/slices/profile';
import { useTranslation } from '@/core/texts';
import {
  FormPage,
  Loading,
  NavigationBar,
  Text,
  useChoiceSheet,
  WBottomSheetSelector,
  WCityPicker,
  WSubmitButton,
  WTextInput,
} from '@/libs/ui';
import { DistrictPicker } from '../../components/DistrictPicker';
import { WardPicker } from '../../components/WardPicker';
import { useAddressForm } from './useAddressForm';

const ID = 'update_address_screen';

const ChosenPlace = ({ place }: { place?: Place | null }) =>
  place ? (
    <Text bold flexShrink={1}>
      {place.name}
    </Text>
  ) : null;

export const UpdateAddressScreen = () => {
  const { t } = useTranslation();
  const form = useAddressForm();
  const { city, district, ward } = form;
  const cities = useChoiceSheet(form.chooseCity);
  const districts = useChoiceSheet(form.chooseDistrict);
  const wards = useChoiceSheet(form.chooseWard);

  return (
    <>
      <FormPage
        contentContainerStyle={{ gap: 16 }}
        bar={<NavigationBar title={t('update_address.title')} testIDScreen={ID} />}
        footer={
          <WSubmitButton
            label={t('update_address.update')}
            accessibilityLabel="update_address"
            disabled={!form.isComplete}
            onPress={form.submit}
            testIDScreen={ID}
          />
        }
      >
        <WBottomSheetSelector
          label={t('update_address.city')}
          placeholder={t('update_address.choose_city')}
          selectedItem={city && <ChosenPlace place={city} />}
          accessibilityLabel="choose-city"
          tapId="choose-city"
          testIDScreen={ID}
          onPress={cities.open}
        />
        <WBottomSheetSelector
          label={t('update_address.district')}
          placeholder={t('update_address.district')}
          selectedItem={district && <ChosenPlace place={district} />}
          accessibilityLabel="choose-district"
          tapId="choose-district"
          testIDScreen={ID}
          onPress={districts.open}
        />
        <WBottomSheetSelector
          label={t('update_address.ward')}
          placeholder={t('update_address.choose_ward')}
          selectedItem={ward && <ChosenPlace place={ward} />}
          accessibilityLabel="choose-ward"
          tapId="choose-ward"
          testIDScreen={ID}
          onPress={wards.open}
        />
        <WTextInput
          bold={!!form.address}
          label={t('update_address.address')}
          placeholder={t('update_address.address_placeholder')}
          value={form.address}
          onChangeText={form.setAddress}
          accessibilityLabel="address_input"
          testIDScreen={ID}
        />
      </FormPage>
      <WCityPicker {...cities.picker} testIDScreen={ID} />
      {city ? <DistrictPicker {...districts.picker} city_code={city.code} testIDScreen={ID} /> : null}
      {district ? <WardPicker {...wards.picker} district_code={district.code} testIDScreen={ID} /> : null}
      <Loading loading={form.isSending} testIDScreen={ID} />
    </>
  );
};
