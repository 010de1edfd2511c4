import type { ComponentProps, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteName } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { NavigationBar } from '../../molecules/NavigationBar';
import { StepBar } from '../../molecules/StepBar';
import { WListState } from '../info/WListState';
import { WPlaceholderRows } from '../info/WPlaceholder';
import { OpeningSteps, type OpeningStepsProps } from './OpeningSteps';

export interface WPartnerOpeningProps extends Omit<OpeningStepsProps, 'firstScreen'> {
  title: string;
  stages: ComponentProps<typeof StepBar>['data'];
  /** Nothing until it is known how far the customer is. */
  firstScreen?: RouteName;
  state: ReadState;
  /** What could not be read. */
  what: string;
  onRetry: () => void;
  onClose: () => void;
  /** In place of the bar's way back. */
  left?: ReactNode;
  testIDScreen: string;
}

/** Opens an account at a partner: the steps that are still to be done stand below their bar. */
export const WPartnerOpening = (props: WPartnerOpeningProps) => {
  const { title, stages, firstScreen, state, what, onRetry, onClose, left, testIDScreen, ...steps } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} left={left} onBack={onClose} testIDScreen={testIDScreen} />
      <Box
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={12}
        borderBottomWidth={1}
        borderColor={themeColors.breakLine}
      >
        <StepBar data={stages} />
      </Box>
      {firstScreen ? (
        <OpeningSteps firstScreen={firstScreen} {...steps} />
      ) : (
        <WListState
          state={state}
          what={what}
          onRetry={onRetry}
          placeholder={<WPlaceholderRows />}
          padding={SCREEN_PADDING_HORIZONTAL}
          paddingBottom={bottom}
          testIDScreen={testIDScreen}
        />
      )}
    </Box>
  );
};
