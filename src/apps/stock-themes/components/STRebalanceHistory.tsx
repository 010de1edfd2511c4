/*
 * Draws a theme's rebalances as a timeline: a vertical line with a marker beside each date, and a
 * card that opens the details. The caller owns the read and passes it in as `schedules`;
 * `rebalancesOf` turns its data into entries, which are folded to three until the customer opens a
 * longer list. That fold is the one piece of state kept here. A press is logged first and then
 * hands the chosen rebalance to the detail screen. Without a subscription the dates stay readable,
 * but the cards can't be pressed.
 */
import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree';
import { useState, type ReactNode } from 'react';
import { STRebalanceType } from '@/core/constants/stock';
import type { useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatDate } from '@/core/utils';
import { Box, STText, TouchArea, WListState } from '@/libs/ui';
import type { RebalanceSchedule, Theme } from '../api/theme';
import { planOf } from '../logic/basketOrder';
import { REBALANCE_TITLES, rebalancesOf, type Rebalance } from '../logic/rebalances';
import { SectionTitle } from './SectionTitle';

/** More than these are folded. */
const SHOWN = 3;

interface EntryProps {
  /** On the line; without it the line goes on. */
  marker?: 'hollow' | 'filled';
  /**
   * Ends the line at 24 instead of running it through the whole entry. That is the middle of the
   * marker: 18 of top margin plus half of its height of 12.
   */
  isLast?: boolean;
  children: ReactNode;
}

/**
 * The line is placed absolutely, so it takes no room from the marker, and it comes first, so the
 * marker is drawn over it. The space below an entry is padding inside its content and not a gap
 * between entries; a gap would break the line.
 */
const Entry = ({ marker, isLast, children }: EntryProps) => (
  <Box flexDirection="row" gap={12}>
    <Box width={12} alignItems="center">
      <Box
        position="absolute"
        top={0}
        width={2}
        height={isLast ? 24 : '100%'}
        backgroundColor={themeColors.breakLine}
      />
      {marker ? (
        <Box
          width={12}
          height={12}
          marginTop={18}
          borderRadius={6}
          borderWidth={2}
          borderColor={marker === 'hollow' ? themeColors.primary100 : themeColors.text40}
          backgroundColor={marker === 'hollow' ? themeColors.background700 : themeColors.text40}
        />
      ) : null}
    </Box>
    <Box flex={1} paddingBottom={12}>
      {children}
    </Box>
  </Box>
);

interface STRebalanceItemProps {
  rebalance: Rebalance;
  /**
   * Blocks the press and also greys the word that invites to it.
   */
  isDisabled: boolean;
  onPress: () => void;
}

const STRebalanceItem = ({ rebalance: { type, date, id }, isDisabled, onPress }: STRebalanceItemProps) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel="open-rebalance"
      label={id}
      disabled={isDisabled}
      flexDirection="row"
      alignItems="center"
      padding={12}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={onPress}
    >
      <Box flex={1}>
        <STText semiBold>{t(REBALANCE_TITLES[type])}</STText>
        <STText size={12} lineHeight={18} color={themeColors.text60}>
          {t('stock.theme_detail.rebalance_history.date', { time: formatDate(date) })}
        </STText>
      </Box>
      <STText semiBold color={isDisabled ? themeColors.text40 : themeColors.primary100}>
        {t('stock.theme_detail.rebalance_history.detail')}
      </STText>
    </TouchArea>
  );
};

interface STRebalanceHistoryProps {
  theme: Theme;
  /**
   * The hook is imported for its type alone. The caller runs it, so `data`, `state` and `retry`
   * here belong to one and the same read.
   */
  schedules: ReturnType<typeof useFocusedRead<RebalanceSchedule[]>>;
}

/** When the basket's weights have changed and will change. Only subscribers see how. */
export const STRebalanceHistory = ({ theme, schedules }: STRebalanceHistoryProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const [isOpen, setIsOpen] = useState(false);
  // This also runs before anything has loaded, so `rebalancesOf` has to give an array for missing
  // data: its length is taken right below.
  const rebalanceHistory = rebalancesOf(schedules.data);
  const isFolded = rebalanceHistory.length > SHOWN && !isOpen;
  // Of five entries 0 to 4 the folded list keeps 0, 1 and 4, and the dots are drawn above 4 in the
  // place of 2 and 3. Folding starts at four entries, so the two slices can't overlap and no entry
  // is drawn twice.
  const shown = isFolded
    ? [...rebalanceHistory.slice(0, 2), ...rebalanceHistory.slice(-1)]
    : rebalanceHistory;
  // `planOf` falls back to 'MONTH' when no plan matches, so `subscription_plan` alone doesn't tell
  // whether somebody has subscribed; `is_subscribed` does.
  const open = (rebalanceData: Rebalance) => {
    logEvent('thematic_view_rebalance_detail', {
      theme_id: theme.id,
      theme_name: theme.name,
      subscription_plan: planOf(theme),
      is_subscribed: !!theme.subscription,
      is_invested: !!theme.theme_basket,
    });
    navigate('STThematicRebalanceDetail', { rebalanceData });
  };
  return (
    <Box gap={12} marginBottom={32}>
      <SectionTitle>{t('stock.theme_detail.rebalance_history.title')}</SectionTitle>
      {schedules.data ? null : (
        <WListState
          state={schedules.state}
          what={t('stock.theme_detail.rebalance_history.what')}
          onRetry={schedules.retry}
          testIDScreen="theme_rebalances"
        />
      )}
      <Box>
        {shown.map((rebalance, index) => (
          <Box key={rebalance.id}>
            {isFolded && index === shown.length - 1 ? (
              <Entry>
                <TouchArea
                  accessibilityLabel="expand-rebalances"
                  spokenLabel={t('stock.theme_detail.rebalance_history.expand')}
                  alignItems="center"
                  onPress={() => setIsOpen(true)}
                >
                  <DotsThreeIcon size={24} weight="bold" color={themeColors.primary100} />
                </TouchArea>
              </Entry>
            ) : null}
            <Entry
              marker={rebalance.type === STRebalanceType.NEXT ? 'hollow' : 'filled'}
              isLast={index === shown.length - 1}
            >
              <STRebalanceItem
                rebalance={rebalance}
                isDisabled={!theme.subscription}
                onPress={() => open(rebalance)}
              />
            </Entry>
          </Box>
        ))}
      </Box>
      {isOpen ? (
        <TouchArea
          accessibilityLabel="collapse-rebalances"
          alignSelf="center"
          onPress={() => setIsOpen(false)}
        >
          <STText semiBold color={themeColors.primary100}>
            {t('stock.theme_detail.rebalance_history.collapse')}
          </STText>
        </TouchArea>
      ) : null}
    </Box>
  );
};
