import { useRef, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STAngleDownIcon } from '@/assets/icons/STAngleDownIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { TouchArea } from '../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { BottomSheet, type BottomSheetRef } from '../molecules/BottomSheet';
import { BottomSheetFlatList } from '../molecules/sheetParts';
import { STText } from './STText';

export interface STSelectProps<Item> {
  data: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  /** The choice, which the screen keeps. */
  label?: ReactNode;
  placeholder?: string;
  labelContainerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** A text's key. */
  selectionPopUpTitle?: string;
  selectionPopUpTitleStyle?: StyleProp<TextStyle>;
  onSelect?: (item: Item, index: number) => void;
  onOpenSelect?: () => void;
  onCloseSelect?: () => void;
}

/** A field that opens a sheet with what can be chosen. */
export const STSelect = <Item,>(props: STSelectProps<Item>) => {
  const { data, renderItem, keyExtractor, label, placeholder, disabled, selectionPopUpTitle } = props;
  const { tx } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const open = () => {
    sheet.current?.present();
    props.onOpenSelect?.();
  };
  const choose = (item: Item, index: number) => {
    // The sheet reports that it has closed after this.
    props.onSelect?.(item, index);
    sheet.current?.close();
  };
  return (
    <>
      <TouchArea
        disabled={disabled}
        accessibilityLabel="open-select"
        flexDirection="row"
        alignItems="center"
        gap={16}
        minHeight={48}
        padding={12}
        borderRadius={16}
        borderWidth={1}
        borderColor={themeColors.inputBorder}
        backgroundColor={themeColors.inputBackground}
        style={props.labelContainerStyle}
        onPress={open}
      >
        <Box flex={1}>
          {label && typeof label !== 'string' ? (
            label
          ) : (
            <STText numberOfLines={1} color={label ? themeColors.text100 : themeColors.text40}>
              {label || placeholder}
            </STText>
          )}
        </Box>
        <STAngleDownIcon width={16} height={16} fill={themeColors.text40} />
      </TouchArea>
      <BottomSheet ref={sheet} maxDynamicContentSize={500} enableDynamicSizing onClose={props.onCloseSelect}>
        {selectionPopUpTitle ? (
          <STText
            bold
            size={20}
            lineHeight={32}
            marginLeft={SCREEN_PADDING_HORIZONTAL}
            style={props.selectionPopUpTitleStyle}
          >
            {tx(selectionPopUpTitle)}
          </STText>
        ) : null}
        <BottomSheetFlatList
          data={data}
          keyExtractor={keyExtractor}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{
            paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
            paddingBottom: bottom + 16,
          }}
          renderItem={({ item, index }: { item: Item; index: number }) => (
            <TouchArea accessibilityLabel={`select-item-${index}`} onPress={() => choose(item, index)}>
              {renderItem({ item, index })}
            </TouchArea>
          )}
        />
      </BottomSheet>
    </>
  );
};
