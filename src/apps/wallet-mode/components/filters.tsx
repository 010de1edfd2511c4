import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { SquaresFourIcon } from 'phosphor-react-native/src/icons/SquaresFour';
import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { serverNow } from '@/core/utils';
import {
  BottomSheet,
  Box,
  Center,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BottomSheetRef,
  type TouchAreaProps,
} from '@/libs/ui';
import { recentMonths } from '../logic/months';
import { ZLPTransactionType } from '../logic/transactions';
import { KindBadge } from './KindBadge';

interface FilterButtonProps {
  title: string;
  accessibilityLabel: string;
  /** Holds the choices. */
  sheet: RefObject<BottomSheetRef | null>;
  children: ReactNode;
}

/** Shows what is chosen; a press opens the choices. */
const FilterButton = ({ title, accessibilityLabel, sheet, children }: FilterButtonProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <TouchArea
        label={title}
        testID={`zlp_transaction_history_screen.${accessibilityLabel}.touch_area`}
        tapId={accessibilityLabel}
        flex={1}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap={4}
        height={40}
        paddingHorizontal={8}
        borderRadius={20}
        backgroundColor={themeColors.primary10}
        onPress={() => sheet.current?.present()}
      >
        <Text semiBold numberOfLines={1} flexShrink={1} color={themeColors.primary100}>
          {title}
        </Text>
        <CaretDownIcon size={14} color={themeColors.primary100} />
      </TouchArea>
      <BottomSheet ref={sheet}>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={8} paddingBottom={bottom + 24}>
          {children}
        </Box>
      </BottomSheet>
    </>
  );
};

export type ZLPFilterTransactionType = keyof typeof ZLPTransactionType | 'ALL';

const KINDS: readonly (readonly [ZLPFilterTransactionType, TextKey])[] = [
  ['ALL', 'zlp_transaction_history.filter_bottom_sheet.all'],
  ['DEPOSIT', 'zlp_transaction_history.filter_bottom_sheet.deposit'],
  ['WITHDRAW', 'zlp_transaction_history.filter_bottom_sheet.withdraw'],
  ['INTEREST', 'zlp_transaction_history.filter_bottom_sheet.interest'],
];

const EveryKind = () => (
  <Center width={36} height={36} borderRadius={12} backgroundColor={themeColors.primary10}>
    <SquaresFourIcon size={18} weight="bold" color={themeColors.primary100} />
  </Center>
);

interface ZLPTransactionTypeFilterButtonProps {
  type: ZLPFilterTransactionType;
  onChangeType: (type: ZLPFilterTransactionType) => void;
}

/** Which kind of transactions is listed. */
export const ZLPTransactionTypeFilterButton = (props: ZLPTransactionTypeFilterButtonProps) => {
  const { type, onChangeType } = props;
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [, title] = KINDS.find(([kind]) => kind === type) ?? KINDS[0]!;
  return (
    <FilterButton title={t(title)} accessibilityLabel="filter_transaction_by_type" sheet={sheet}>
      <Text bold size={18} lineHeight={26} textAlign="center" marginBottom={8}>
        {t('zlp_transaction_history.filter_bottom_sheet.title')}
      </Text>
      {KINDS.map(([kind, label]) => (
        <TouchArea
          isChosen={kind === type}
          key={kind}
          testID={`zlp_transaction_history_screen.${kind.toLowerCase()}.touch_area`}
          label={t(label)}
          flexDirection="row"
          alignItems="center"
          gap={12}
          paddingVertical={12}
          onPress={() => {
            onChangeType(kind);
            sheet.current?.close();
          }}
        >
          {kind === 'ALL' ? <EveryKind /> : <KindBadge description={kind} />}
          <Text bold flex={1}>
            {t(label)}
          </Text>
          {kind === type ? <CheckCircleIcon size={24} weight="fill" color={themeColors.primary100} /> : null}
        </TouchArea>
      ))}
    </FilterButton>
  );
};

const MonthTile = ({ isChosen, ...area }: TouchAreaProps & { isChosen: boolean }) => (
  <TouchArea
    isChosen={isChosen}
    width="31%"
    height={40}
    alignItems="center"
    justifyContent="center"
    borderRadius={8}
    borderWidth={1}
    borderColor={isChosen ? themeColors.primary100 : themeColors.inputBorder}
    backgroundColor={isChosen ? themeColors.primary5 : themeColors.transparent}
    {...area}
  />
);

interface ZLPMonthFilterButtonProps {
  /** "M/YYYY", here and below. */
  month: string;
  onMonthChange: (month: string) => void;
}

/** Which month is listed. */
export const ZLPMonthFilterButton = ({ month, onMonthChange }: ZLPMonthFilterButtonProps) => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [years] = useState(() => recentMonths(serverNow()));
  const choose = (chosen: string) => {
    onMonthChange(chosen);
    sheet.current?.close();
  };
  return (
    <FilterButton
      title={t('zlp_transaction_history.monthly_filter', { month })}
      accessibilityLabel="monthly_filter"
      sheet={sheet}
    >
      {years.map(({ year, months }) => (
        <Box key={year} marginBottom={16}>
          <Text bold marginBottom={12}>
            {year}
          </Text>
          <Box flexDirection="row" flexWrap="wrap" gap={10}>
            {months.map((number) => {
              const isChosen = `${number}/${year}` === month;
              return (
                <MonthTile
                  key={number}
                  isChosen={isChosen}
                  testID={`zlp_transaction_history_screen.${year}_${number}.touch_area`}
                  onPress={() => choose(`${number}/${year}`)}
                >
                  <Text semiBold={isChosen} color={isChosen ? themeColors.primary100 : themeColors.text100}>
                    {t('zlp_transaction_history.monthly_filter', { month: number })}
                  </Text>
                </MonthTile>
              );
            })}
          </Box>
        </Box>
      ))}
    </FilterButton>
  );
};
