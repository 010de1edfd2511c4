import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { BottomSheet, type BottomSheetRef } from '../../molecules/BottomSheet';
import { WButton } from '../controls/WButton';

interface FundSheetProps {
  title: string;
  /** Of the button that closes it. */
  understood: string;
  /** Begins the test ids of its parts. */
  name: string;
  /** Names that button in the events of its taps. */
  accessibilityLabel: string;
  testIDScreen: string;
  children: ReactNode;
  ref?: Ref<BottomSheetRef | null>;
}

/** A sheet that explains something about a fund. */
export const FundSheet = ({
  title,
  understood,
  name,
  accessibilityLabel,
  testIDScreen,
  children,
  ref,
}: FundSheetProps) => {
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  useImperativeHandle<BottomSheetRef | null, BottomSheetRef | null>(ref, () => sheet.current, []);
  return (
    <BottomSheet ref={sheet}>
      <Box
        testID={`${testIDScreen}.${name}_container.safe_area_view`}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={bottom + 16}
      >
        <Text
          bold
          size={18}
          lineHeight={26}
          textAlign="center"
          marginBottom={12}
          testID={`${testIDScreen}.${name}_title.text`}
        >
          {title}
        </Text>
        {children}
        <WButton
          marginTop={24}
          minHeight={46}
          label={understood}
          accessibilityLabel={accessibilityLabel}
          onPress={() => sheet.current?.close()}
        />
      </Box>
    </BottomSheet>
  );
};
