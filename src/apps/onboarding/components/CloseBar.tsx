import { goBack, navigate } from '@/core/navigation';
import { CloseButton, NavigationBar } from '@/libs/ui';

interface CloseBarProps {
  /** Where the cross leads: a screen back unless it says so. */
  leadsHome?: boolean;
  testIDScreen: string;
}

/** A bar with only a cross. */
export const CloseBar = ({ leadsHome, testIDScreen }: CloseBarProps) => (
  <NavigationBar
    left={null}
    right={
      <CloseButton
        size={24}
        testID={`${testIDScreen}.close.touch_area`}
        onPress={leadsHome ? () => navigate('HomeTabBar') : goBack}
      />
    }
    testIDScreen={testIDScreen}
  />
);
