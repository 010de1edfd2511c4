import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';
import { memo } from 'react';
import { useDisclosure } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs, formatDate } from '@/core/utils';
import { Box, DateWheels, Text, TouchArea } from '@/libs/ui';
import { startOfCover } from '../../logic/cover';
import { ISTextInput } from './ISTextInput';

interface ISDurationPickerProps {
  /** ISO date-times. */
  startDate: string;
  endDate: string;
  /** The earliest first day. */
  minimumDate: string;
  onChooseDate: (date: Date) => void;
}

/** The first day of the cover, which the customer chooses, beside the last one, which follows from it. */
export const ISDurationPicker = memo((props: ISDurationPickerProps) => {
  const { startDate, endDate, minimumDate, onChooseDate } = props;
  const { t } = useTranslation();
  const wheels = useDisclosure();
  return (
    <Box flexDirection="row" gap={12}>
      <Box flex={1}>
        <Text marginBottom={8}>{t('insurance.information_input.effective_date')}</Text>
        <TouchArea
          testID="insurance-start-date"
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          height={48}
          paddingHorizontal={12}
          borderRadius={8}
          borderWidth={1}
          borderColor={themeColors.inputBorder}
          backgroundColor={themeColors.inputBackground}
          onPress={wheels.onShow}
        >
          <Text>{formatDate(startDate)}</Text>
          <CalendarBlankIcon size={18} color={themeColors.text60} />
        </TouchArea>
      </Box>
      <Box flex={1}>
        <ISTextInput
          editable={false}
          inputPaddingHorizontal={12}
          label={t('insurance.information_input.expired_date')}
          placeholder={formatDate(endDate)}
          right={<CalendarBlankIcon size={18} color={themeColors.text40} />}
        />
      </Box>
      <DateWheels
        isOpen={wheels.isVisible}
        date={dayjs(startDate)}
        minimum={dayjs(minimumDate)}
        onConfirm={(day) => {
          wheels.onHide();
          onChooseDate(startOfCover(day));
        }}
        onCancel={wheels.onHide}
      />
    </Box>
  );
});
