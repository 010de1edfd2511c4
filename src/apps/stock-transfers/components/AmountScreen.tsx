import { XIcon } from 'phosphor-react-native/src/icons/X';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import { memo, useCallback } from 'react';
import {
  Box,
  CircleButton,
  STButton,
  STInputNumberWithKeyboard,
  STSafeAreaView,
  STText,
  WUnread,
  type STInputNumberWithKeyboardProps,
} from '@/libs/ui';

/** The cross at the head of these screens. */
export const CloseCircle = ({ onPress = goBack }: { onPress?: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box alignItems="flex-end" paddingHorizontal={24} paddingTop={12}>
      <CircleButton size={36} accessibilityLabel="close" spokenLabel={t('common.close')} onPress={onPress}>
        <XIcon size={20} color={themeColors.text100} />
      </CircleButton>
    </Box>
  );
};

const Keypad = memo(STInputNumberWithKeyboard);

interface AmountScreenProps extends Pick<
  STInputNumberWithKeyboardProps,
  'suggestionData' | 'formatSuggestionData' | 'error'
> {
  title: string;
  /** What there is to move, in words. */
  balance: string;
  /** Reads it again, when it could not be read. */
  onRetry?: () => void;
  onChange: (text: string) => boolean;
  confirmLabel: string;
  confirmId: string;
  onConfirm: () => void;
}

/** A screen on which an amount is typed that is to move. */
export const AmountScreen = (props: AmountScreenProps) => {
  const { t } = useTranslation();
  const { title, balance, onRetry, onChange, confirmLabel, confirmId, onConfirm, ...entry } = props;
  const latest = useLatest(onChange);
  const change = useCallback((text: string) => latest.current(text), [latest]);
  return (
    <STSafeAreaView>
      <CloseCircle />
      <Box paddingHorizontal={24} alignItems="center" gap={12}>
        <STText bold size={18} lineHeight={26} textAlign="center">
          {title}
        </STText>
        <Box
          paddingHorizontal={12}
          paddingVertical={6}
          borderRadius={16}
          backgroundColor={themeColors.primary5}
        >
          <STText size={12} lineHeight={18} color={themeColors.text80}>
            {balance}
          </STText>
        </Box>
        {onRetry ? <WUnread what={t('common.balance')} onRetry={onRetry} testIDScreen="st_amount" /> : null}
      </Box>
      <Box flex={1} paddingHorizontal={24}>
        <Keypad onlyInteger onChangeText={change} {...entry} />
      </Box>
      <Box paddingHorizontal={24} paddingVertical={12}>
        <STButton title={confirmLabel} accessibilityLabel={confirmId} onPress={onConfirm} />
      </Box>
    </STSafeAreaView>
  );
};
