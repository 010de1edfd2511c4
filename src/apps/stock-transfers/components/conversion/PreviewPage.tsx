import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WListState,
  WPlaceholderFacts,
  WSubmitButton,
} from '@/libs/ui';
import { usePinFirst } from '../../logic/usePinFirst';

interface PreviewPageProps {
  /** The bar at the top. */
  bar: ReactNode;
  /** What is read, and how far it is. */
  what: string;
  state: ReadState;
  retry: () => void;
  isPossible: boolean;
  onConfirm: () => void;
  testIDScreen: string;
  /** The preview, once it is known. */
  children?: ReactNode;
}

/** What a move to the partner will bring, before the PIN releases it. */
export const PreviewPage = (props: PreviewPageProps) => {
  const { bar, what, state, retry, isPossible, onConfirm, testIDScreen, children } = props;
  const { t } = useTranslation();
  const { goOn, pinAlert } = usePinFirst(onConfirm);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      {bar}
      {children ? (
        <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>{children}</ScrollView>
      ) : (
        <WListState
          flex={1}
          padding={SCREEN_PADDING_HORIZONTAL}
          state={state}
          what={what}
          placeholder={<WPlaceholderFacts />}
          onRetry={retry}
          testIDScreen={testIDScreen}
        />
      )}
      <WSubmitButton
        label={t('common.confirm')}
        accessibilityLabel="confirm"
        disabled={!isPossible}
        loading={state === 'loading'}
        onPress={goOn}
      />
      {pinAlert}
    </Box>
  );
};
