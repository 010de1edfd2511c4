/*
 * Frames the opening of an account: a title bar, a bar of stages and, below them, the current
 * step. `useOpening` supplies what is drawn and the actions. As long as it names no first screen,
 * the list state with its placeholder and retry is shown; after that the nested stack takes over.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  StepBar,
  WListState,
  WPlaceholderRows,
} from '@/libs/ui';
import { openingStages } from '../../logic/openingFlow';
import { OpeningSteps } from './OpeningSteps';
import { useOpening } from './useOpening';

const ID = 'savings_open_kafi_account_screen';

/** Opens an account at the partner: the steps that are still to be done stand below their bar. */
export const SavingsOpenKafiAccountScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // `steps` feeds the bar in both cases, also before a first screen is known. `firstScreen` must
  // stay set once the stack is up, because losing it would unmount the stack and the progress
  // within it.
  const { state, steps, firstScreen, retry, close } = useOpening();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('sa_kafi_open_account.title')} onBack={close} testIDScreen={ID} />
      <Box
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={12}
        borderBottomWidth={1}
        borderColor={themeColors.breakLine}
      >
        <StepBar data={openingStages(steps)} />
      </Box>
      {firstScreen ? (
        <OpeningSteps firstScreen={firstScreen} />
      ) : (
        <WListState
          state={state}
          what={t('sa_kafi_open_account.steps_unread')}
          onRetry={retry}
          placeholder={<WPlaceholderRows />}
          padding={SCREEN_PADDING_HORIZONTAL}
          paddingBottom={bottom}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
