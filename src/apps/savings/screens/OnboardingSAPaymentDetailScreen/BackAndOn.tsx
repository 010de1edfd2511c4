import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, Button, SCREEN_PADDING_HORIZONTAL, type ButtonProps } from '@/libs/ui';

interface BackAndOnProps extends ButtonProps {
  backLabel: string;
  onBack: () => void;
}

/** The way back beside the way on, which is the button that all other props are for. */
export const BackAndOn = ({ backLabel, onBack, ...button }: BackAndOnProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      gap={12}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      paddingVertical={12}
      marginBottom={bottom}
    >
      <Button
        flex={1}
        variation="secondary"
        label={backLabel}
        accessibilityLabel="back"
        tapId="back"
        onPress={onBack}
      />
      <Button flex={1} {...button} />
    </Box>
  );
};
