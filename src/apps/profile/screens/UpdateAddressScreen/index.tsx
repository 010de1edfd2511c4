import { useRef } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import type { Place } from '@/apps/profile/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WBottomSheetSelector,
  WCityPicker,
  WSubmitButton,
  WTextInput,
  type BottomSheetRef,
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
  const cities = useRef<BottomSheetRef>(null);
  const districts = useRef<BottomSheetRef>(null);
  const wards = useRef<BottomSheetRef>(null);

  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, backgroundColor: themeColors.background700 }}>
      <NavigationBar title={t('update_address.title')} testIDScreen={ID} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}
      >
        <WBottomSheetSelector
          label={t('update_address.city')}
          placeholder={t('update_address.choose_city')}
          selectedItem={city && <ChosenPlace place={city} />}
          accessibilityLabel="choose-city"
          testIDScreen={ID}
          onPress={() => cities.current?.present()}
        />
        <WBottomSheetSelector
          label={t('update_address.district')}
          placeholder={t('update_address.district')}
          selectedItem={district && <ChosenPlace place={district} />}
          accessibilityLabel="choose-district"
          testIDScreen={ID}
          onPress={() => districts.current?.present()}
        />
        <WBottomSheetSelector
          label={t('update_address.ward')}
          placeholder={t('update_address.choose_ward')}
          selectedItem={ward && <ChosenPlace place={ward} />}
          accessibilityLabel="choose-ward"
          testIDScreen={ID}
          onPress={() => wards.current?.present()}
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
      </ScrollView>
      <WSubmitButton
        label={t('update_address.update')}
        accessibilityLabel="update_address"
        disabled={!form.isComplete}
        onPress={form.submit}
        testIDScreen={ID}
      />
      <WCityPicker
        ref={cities}
        testIDScreen={ID}
        onSelect={(place) => {
          form.chooseCity(place);
          cities.current?.close();
        }}
      />
      {city ? (
        <DistrictPicker
          ref={districts}
          city_code={city.code}
          testIDScreen={ID}
          onSelect={(place) => {
            form.chooseDistrict(place);
            districts.current?.close();
          }}
        />
      ) : null}
      {district ? (
        <WardPicker
          ref={wards}
          district_code={district.code}
          testIDScreen={ID}
          onSelect={(place) => {
            form.chooseWard(place);
            wards.current?.close();
          }}
        />
      ) : null}
      <Loading loading={form.isSending} testIDScreen={ID} />
    </KeyboardAvoidingView>
  );
};
