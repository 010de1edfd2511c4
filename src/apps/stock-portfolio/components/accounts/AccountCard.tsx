import type { ReactNode } from 'react';
import { HIDDEN } from '@/core/hooks';
import { themeColors } from '@/core/theme';
import { Box, Center, STText, TouchArea } from '@/libs/ui';
import { asDong } from '../../logic/figures';
import { GrowthText } from '../GrowthText';

export interface AccountFigures {
  /** In dong; missing while not known. */
  money?: number | null;
  growthValue?: number | null;
  /** Nobody tells what this account has won or lost. */
  hasNoGrowth?: boolean;
  /** The account's part of everything, in percent. */
  assetPercents?: number;
  /** Amounts are hidden. */
  hide?: boolean;
}

export const Pill = (props: { label: string; id: string; onPress?: () => void }) => (
  <TouchArea
    accessibilityLabel={props.id}
    alignSelf="flex-end"
    paddingHorizontal={16}
    paddingVertical={6}
    borderRadius={20}
    backgroundColor={themeColors.primary10}
    onPress={props.onPress}
  >
    <STText semiBold size={12} lineHeight={16} color={themeColors.primary100}>
      {props.label}
    </STText>
  </TouchArea>
);

/** An account's worth, and under it what it has won or lost. */
export const Figures = (props: AccountFigures & { isSigned?: boolean }) => {
  const { money, growthValue, hasNoGrowth, hide, isSigned } = props;
  return (
    <Box alignItems="flex-end">
      <STText bold>{hide ? HIDDEN : asDong(money)}</STText>
      {hasNoGrowth ? null : (
        <GrowthText size={12} lineHeight={16} growth={growthValue} isHidden={hide} isSigned={isSigned} />
      )}
    </Box>
  );
};

interface AccountCardProps {
  logo: ReactNode;
  label: string;
  figures?: AccountFigures;
  badge?: ReactNode;
  /** Under the name. */
  note?: string;
  /** At the right end, in place of the figures. */
  action?: ReactNode;
  /** Under everything. */
  children?: ReactNode;
  accessibilityLabel?: string;
  onPress?: () => void;
}

const Share = ({ money, assetPercents = 0, hide }: AccountFigures) =>
  assetPercents > 0 && (money ?? 0) > 0 ? (
    <STText size={12} lineHeight={16} color={themeColors.text60}>
      {`(${hide ? '**' : Number(assetPercents.toFixed(2))}%)`}
    </STText>
  ) : null;

const CARD = { minHeight: 80, justifyContent: 'center', gap: 8, padding: 12, borderRadius: 16 } as const;

/** One stock account among others. */
export const AccountCard = (props: AccountCardProps) => {
  const { logo, label, figures, badge, note, action, children, accessibilityLabel, onPress } = props;
  const content = (
    <>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <Center
          width={40}
          height={40}
          borderRadius={20}
          overflow="hidden"
          backgroundColor={themeColors.cardBackground}
        >
          {logo}
        </Center>
        <Box flex={1} gap={2}>
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap={6}>
            <STText bold>{label}</STText>
            {figures && <Share {...figures} />}
            {badge}
          </Box>
          {note ? (
            <STText size={12} lineHeight={16} color={themeColors.text60}>
              {note}
            </STText>
          ) : null}
        </Box>
        {action ?? (figures && <Figures {...figures} />)}
      </Box>
      {children}
    </>
  );
  // A card that can't be pressed is no button: as a disabled one it would silence the buttons in it.
  if (!onPress) {
    return (
      <Box {...CARD} backgroundColor={themeColors.surfacePrimary}>
        {content}
      </Box>
    );
  }
  return (
    <TouchArea
      {...CARD}
      backgroundColor={themeColors.surfacePrimary}
      accessibilityLabel={accessibilityLabel}
      ownButton={action || children ? label : undefined}
      label={label}
      onPress={onPress}
    >
      {content}
    </TouchArea>
  );
};
