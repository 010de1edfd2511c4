import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  BottomSheetScrollView,
  Box,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BottomSheetRef,
} from '@/libs/ui';

export interface FilterOption {
  id: string;
  label: string;
}

interface FilterButtonProps {
  name: string;
  label: string;
  /** Of the sheet. */
  title: string;
  options: FilterOption[];
  /** Nothing is no filter. */
  selected?: FilterOption;
  onChoose: (option?: FilterOption) => void;
  disabled?: boolean;
  testIDScreen: string;
}

/** What a list is narrowed to; a press opens the choice. */
export const FilterButton = (props: FilterButtonProps) => {
  const { name, label, title, options, selected, onChoose, disabled, testIDScreen } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const all = t('tier_loyalty_store.all');
  const choose = (option?: FilterOption) => {
    sheet.current?.close();
    onChoose(option);
  };
  return (
    <>
      <TouchArea
        flex={1}
        accessibilityLabel={name}
        disabled={disabled}
        paddingHorizontal={12}
        paddingVertical={8}
        borderRadius={12}
        backgroundColor={themeColors.surfacePrimary}
        testID={`${testIDScreen}.${name}.touch_area`}
        onPress={() => sheet.current?.present()}
      >
        <Text size={12} lineHeight={18} color={themeColors.text70}>
          {label}
        </Text>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={4}>
          <Text bold numberOfLines={1} flexShrink={1}>
            {selected?.label || all}
          </Text>
          <CaretDownIcon size={14} color={themeColors.text60} />
        </Box>
      </TouchArea>
      <BottomSheet ref={sheet} snapPoints={[options.length > 4 ? '60%' : '50%']}>
        <Text bold size={18} lineHeight={26} textAlign="center" marginTop={8} marginBottom={8}>
          {title}
        </Text>
        <BottomSheetScrollView
          contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: bottom }}
        >
          {[undefined, ...options].map((option) => (
            <TouchArea
              key={option?.id ?? ''}
              isChosen={option?.id === selected?.id}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              minHeight={50}
              testID={`${testIDScreen}.${name}_option.touch_area`}
              onPress={() => choose(option)}
            >
              <Text>{option?.label ?? all}</Text>
              {option?.id === selected?.id ? (
                <CheckIcon size={18} weight="bold" color={themeColors.primary100} />
              ) : null}
            </TouchArea>
          ))}
        </BottomSheetScrollView>
      </BottomSheet>
    </>
  );
};
