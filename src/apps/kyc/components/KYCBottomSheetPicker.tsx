import type { Ref } from 'react';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  BottomSheetScrollView,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BottomSheetRef,
} from '@/libs/ui';

interface Choice {
  label: string;
  value: string;
}

interface KYCBottomSheetPickerProps {
  data?: Choice[];
  onChooseValue?: (value: string) => void;
  title?: string;
  /** How high the open sheet is. */
  snapPoint?: string;
  ref?: Ref<BottomSheetRef | null>;
}

/** A list to choose from; its owner opens and closes it. */
export const KYCBottomSheetPicker = ({
  data = [],
  onChooseValue,
  title = '',
  snapPoint = '95%',
  ref,
}: KYCBottomSheetPickerProps) => (
  <BottomSheet ref={ref} snapPoints={[snapPoint]}>
    <BottomSheetScrollView contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}>
      <Text bold size={16} lineHeight={24} marginTop={8} marginBottom={8}>
        {title}
      </Text>
      {data.map(({ label, value }, index) => (
        <TouchArea
          key={value}
          testID={`kyc_picker.${value}.touch_area`}
          label={title}
          enableTracking={false}
          paddingVertical={14}
          borderTopWidth={index ? 1 : 0}
          borderTopColor={themeColors.breakLine}
          onPress={() => onChooseValue?.(value)}
        >
          <Text>{label}</Text>
        </TouchArea>
      ))}
    </BottomSheetScrollView>
  </BottomSheet>
);
