import { FunnelSimpleIcon } from 'phosphor-react-native/src/icons/FunnelSimple';
import { useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DateRange } from '@/core/securities';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  Box,
  CloseButton,
  HStack,
  SCREEN_PADDING_HORIZONTAL,
  STButton,
  STText,
  TouchArea,
  MessageText,
  type BottomSheetRef,
} from '@/libs/ui';
import { rangeErrors } from '../../logic/dateRange';
import { STDateTimePicker } from './STDateTimePicker';

interface STDateRangePickerProps {
  range: DateRange;
  onSearch: (range: DateRange) => void;
  /** The screen's margins are there already. */
  isInset?: boolean;
}

interface ChoiceProps {
  chosen: DateRange;
  onChoose: (chosen: DateRange) => void;
  onSearch: (range: DateRange) => void;
}

const Choice = ({ chosen, onChoose, onSearch }: ChoiceProps) => {
  const { t } = useTranslation();
  const { from, to } = rangeErrors(chosen);
  return (
    <Box gap={12}>
      <Box flexDirection="row" gap={12}>
        <STDateTimePicker
          label={t('stock.rodizo_transaction_filter.from')}
          value={chosen.startDate}
          isError={!!from}
          onChooseDate={(startDate) => onChoose({ ...chosen, startDate })}
        />
        <STDateTimePicker
          label={t('stock.rodizo_transaction_filter.to')}
          value={chosen.endDate}
          isError={!!to}
          onChooseDate={(endDate) => onChoose({ ...chosen, endDate })}
        />
      </Box>
      {[from, to].map((error) =>
        error ? (
          <MessageText key={error} size={12} lineHeight={16}>
            {t(error)}
          </MessageText>
        ) : null,
      )}
      <STButton
        title={t('stock.rodizo_transaction_filter.search_btn')}
        accessibilityLabel="search-btn"
        disabled={!!from || !!to}
        onPress={() => onSearch(chosen)}
      />
    </Box>
  );
};

/** The days that a history covers, and the way to others. */
export const STDateRangePicker = ({ range, onSearch, isInset }: STDateRangePickerProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const shown = `${range.startDate} - ${range.endDate}`;
  /** Stands for the next opening, until the list shows other days. */
  const [choice, setChoice] = useState<{ instead: string; chosen: DateRange }>();
  const close = () => sheet.current?.close();
  const search = (chosen: DateRange) => {
    close();
    onSearch(chosen);
  };
  return (
    <>
      <TouchArea
        accessibilityLabel="open-date-filter"
        flexDirection="row"
        alignItems="center"
        gap={8}
        paddingHorizontal={isInset ? 0 : SCREEN_PADDING_HORIZONTAL}
        paddingBottom={8}
        onPress={() => sheet.current?.present()}
      >
        <STText flex={1} color={themeColors.text60}>
          {t('stock.rodizo_transaction_filter.search')}
        </STText>
        <STText semiBold>{shown}</STText>
        <FunnelSimpleIcon size={18} color={themeColors.primary100} />
      </TouchArea>
      <BottomSheet ref={sheet}>
        <Box gap={16} padding={24} paddingTop={8} paddingBottom={24 + bottom}>
          <HStack>
            <STText bold size={20} lineHeight={28}>
              {t('stock.rodizo_transaction_filter.time')}
            </STText>
            <CloseButton accessibilityLabel="close-modal" size={24} onPress={close} />
          </HStack>
          <Choice
            chosen={choice?.instead === shown ? choice.chosen : range}
            onChoose={(chosen) => setChoice({ instead: shown, chosen })}
            onSearch={search}
          />
        </Box>
      </BottomSheet>
    </>
  );
};
