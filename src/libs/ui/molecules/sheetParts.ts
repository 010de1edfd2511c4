import { BottomSheetTextInput as SheetField } from '@gorhom/bottom-sheet';
import type { TextInputProps } from '../atoms/TextInput';

/** For what stands inside a sheet. */
export { BottomSheetFlatList, BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';

/** For a kit's field there: the sheet rises above the keyboard. Its own type names another library's field. */
export const BottomSheetTextInput = SheetField as unknown as NonNullable<TextInputProps['Field']>;
