import { useRef } from 'react';
import type { BottomSheetRef } from './BottomSheet';

/** A sheet to choose one thing in: it closes with the choice. `picker` goes to what draws the sheet. */
export const useChoiceSheet = <Choice>(choose: (choice: Choice) => void) => {
  const ref = useRef<BottomSheetRef>(null);
  const open = () => ref.current?.present();
  const onSelect = (choice: Choice) => {
    choose(choice);
    ref.current?.close();
  };
  return { open, picker: { ref, onSelect } };
};
