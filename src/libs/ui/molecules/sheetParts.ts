import { BottomSheetTextInput as SheetField } from '@gorhom/bottom-sheet';
import { Platform, TextInput as PlatformTextInput } from 'react-native';
import type { TextInputProps } from '../atoms/TextInput';

/** For what stands inside a sheet. */
export { BottomSheetFlatList, BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';

/**
 * For a kit's field there: the sheet rises above the keyboard. Its own type names another library's field. In a browser it
 * fails when it loses the focus, and no keyboard covers the sheet.
 */
export const BottomSheetTextInput = (Platform.OS === 'web'
  ? PlatformTextInput
  : SheetField) as unknown as NonNullable<TextInputProps['Field']>;
