/** For what stands inside a sheet. */
export { BottomSheetFlatList, BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';
