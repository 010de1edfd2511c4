import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';
import { DEFAULT_DATE_FORMAT } from '@/core/constants/stock';
import { useDisclosure } from '@/core/hooks';
import { themeColors } from '@/core/theme';
import { dayjs, serverNow } from '@/core/utils';
import { Box, DateWheels, STText, TouchArea } from '@/libs/ui';

interface STDateTimePickerProps {
  label: string;
  /** A day as "DD/MM/YYYY"; without one the choice begins today. */
  value: string;
  isError?: boolean;
  onChooseDate: (day: string) => void;
}

/** A day that the customer chooses. */
export const STDateTimePicker = ({ label, value, isError, onChooseDate }: STDateTimePickerProps) => {
  const { isVisible, onShow, onHide } = useDisclosure();
  const day = dayjs(value, DEFAULT_DATE_FORMAT);
  return (
    <Box flex={1} gap={8}>
      <STText color={themeColors.text80}>{label}</STText>
      <TouchArea
        accessibilityLabel="choose-date"
        label={label}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        height={48}
        paddingHorizontal={12}
        borderRadius={8}
        borderWidth={1}
        borderColor={isError ? themeColors.destructive : themeColors.inputBorder}
        onPress={onShow}
      >
        <STText size={16}>{day.isValid() ? value : '--'}</STText>
        <CalendarBlankIcon size={18} color={themeColors.text100} />
      </TouchArea>
      <DateWheels
        isOpen={isVisible}
        date={day.isValid() ? day : dayjs(serverNow())}
        onConfirm={(chosen) => {
          onHide();
          onChooseDate(chosen.format(DEFAULT_DATE_FORMAT));
        }}
        onCancel={onHide}
      />
    </Box>
  );
};
