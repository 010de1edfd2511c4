import { MinusCircleIcon } from 'phosphor-react-native/src/icons/MinusCircle';
import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, STText, TouchArea } from '@/libs/ui';
import type { MovementStatus } from '../../logic/cashMovements';

interface MovementRowProps {
  isIncoming: boolean;
  title: string;
  /** Under the title. */
  id?: string;
  amount: string;
  outcome?: MovementStatus;
  status: string;
  accessibilityLabel?: string;
  onPress?: () => void;
}

const looks = {
  success: () => ({ ground: themeColors.positive5, color: themeColors.positive100 }),
  failed: () => ({ ground: themeColors.destructive10, color: themeColors.destructive }),
  pending: () => ({ ground: themeColors.warning5, color: themeColors.warning100 }),
};

/** Money or shares that came or went. */
export const MovementRow = (props: MovementRowProps) => {
  const { isIncoming, title, id, amount, outcome = 'success', status, accessibilityLabel, onPress } = props;
  const { ground, color } = looks[outcome]();
  const Sign = isIncoming ? PlusCircleIcon : MinusCircleIcon;
  return (
    <TouchArea
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={onPress ? 'button' : 'none'}
      disabled={!onPress}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={12}
      marginBottom={16}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={onPress}
    >
      <Sign size={18} color={isIncoming ? themeColors.positive100 : themeColors.primary100} />
      <Box flex={1}>
        <STText bold>{title}</STText>
        {id ? (
          <STText size={12} lineHeight={16} numberOfLines={1} color={themeColors.text60}>
            {id}
          </STText>
        ) : null}
      </Box>
      <Box alignItems="flex-end" maxWidth="50%" padding={8} borderRadius={16} backgroundColor={ground}>
        <STText bold textAlign="right">
          {amount}
        </STText>
        <STText size={12} lineHeight={16} textAlign="right" color={color}>
          {status}
        </STText>
      </Box>
    </TouchArea>
  );
};
