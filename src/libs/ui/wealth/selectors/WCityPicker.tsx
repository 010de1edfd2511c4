import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appGraphql, useWQuery } from '@/core/graphql';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showApiError } from '@/core/toast';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { BottomSheet, type BottomSheetRef } from '../../molecules/BottomSheet';
import { BottomSheetFlatList } from '../../molecules/sheetParts';

const GET_CITIES = appGraphql(`
  query get_cities {
    get_cities {
      name
      code
    }
  }
`);

export interface City {
  name: string | null;
  code: string | null;
}

export interface WCityPickerProps {
  onSelect?: (city: City) => void;
  testIDScreen?: string;
  ref?: Ref<BottomSheetRef | null>;
}

/** The sheet of cities; its owner opens and closes it. */
export const WCityPicker = ({ onSelect, testIDScreen = '', ref }: WCityPickerProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data } = useWQuery(GET_CITIES, { onError: showApiError });
  return (
    <BottomSheet ref={ref} snapPoints={['95%']}>
      <Text bold size={18} lineHeight={26} textAlign="center" marginTop={8} marginBottom={12}>
        {t('update_bank.choose_city')}
      </Text>
      <BottomSheetFlatList
        data={data?.get_cities ?? []}
        keyExtractor={(city: City) => city.name ?? ''}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: bottom }}
        renderItem={({ item }: { item: City }) => (
          <TouchArea
            testID={`${testIDScreen}.city.touch_area`}
            paddingVertical={14}
            borderBottomWidth={1}
            borderBottomColor={themeColors.borderBottomTabBar}
            onPress={() => onSelect?.(item)}
          >
            <Text>{item.name}</Text>
          </TouchArea>
        )}
      />
    </BottomSheet>
  );
};
