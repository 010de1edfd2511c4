import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs, useLatest } from '@/core/utils';
import { datePicker, type DatePicker } from '@/platform/date-picker';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Modal } from '../../molecules/Modal';
import { DateLists } from './DateLists';

const PADDING = 20;

interface DateWheelsProps {
  isOpen: boolean;
  date: dayjs.Dayjs;
  /** An earlier day can't be chosen. */
  minimum?: dayjs.Dayjs;
  onConfirm: (date: dayjs.Dayjs) => void;
  onCancel: () => void;
}

type OpenProps = Omit<DateWheelsProps, 'isOpen'>;

const notBefore = (minimum: dayjs.Dayjs | undefined, day: dayjs.Dayjs) =>
  minimum && day.isBefore(minimum, 'day') ? minimum : day;

/**
 * As the phone's picker takes a day. Until 1975 clocks in Vietnam went an hour ahead of today's: the picker knows that, the
 * app's engine doesn't, and would take midnight for the day before.
 */
const atNoon = (day: dayjs.Dayjs) => day.hour(12).toDate();

const Wheels = ({ date, minimum, onConfirm, onCancel }: OpenProps) => {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(() => notBefore(minimum, date));
  const choose = (day: dayjs.Dayjs) => setChosen(notBefore(minimum, day));
  return (
    <Box padding={PADDING} borderRadius={16} backgroundColor={themeColors.popupBackground}>
      <Box marginBottom={PADDING}>
        {datePicker.Wheels ? (
          // The system's are as wide as they are, and hardly narrower than a small phone.
          <Box alignItems="center" marginHorizontal={-PADDING}>
            <datePicker.Wheels
              date={atNoon(chosen)}
              minimum={minimum?.startOf('day').toDate()}
              color={themeColors.text100}
              onChange={(day) => choose(dayjs(day))}
            />
          </Box>
        ) : (
          <DateLists date={chosen} minimum={minimum} onChoose={choose} />
        )}
      </Box>
      <Box flexDirection="row" gap={12}>
        <Button
          flex={1}
          variation="secondary"
          label={t('common.cancel')}
          accessibilityLabel="cancel_date"
          onPress={onCancel}
        />
        <Button
          flex={1}
          label={t('common.confirm')}
          accessibilityLabel="confirm_date"
          onPress={() => onConfirm(chosen)}
        />
      </Box>
    </Box>
  );
};

/** The system's dialog is open as long as this is there, and its screen in front. */
const SystemDialog = ({ open, ...props }: OpenProps & { open: NonNullable<DatePicker['openDialog']> }) => {
  const { t } = useTranslation();
  const latest = useLatest({ ...props, t });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const { date, minimum, t: text } = latest.current;
    return open({
      date: atNoon(notBefore(minimum, date)),
      minimum: minimum?.startOf('day').toDate(),
      confirm: text('common.confirm'),
      cancel: text('common.cancel'),
      onConfirm: (day) => latest.current.onConfirm(notBefore(minimum, dayjs(day))),
      onCancel: () => latest.current.onCancel(),
    });
  }, [open, latest, isFocused]);
  return null;
};

/** Day, month and year to choose from. */
export const DateWheels = ({ isOpen, ...props }: DateWheelsProps) => {
  if (datePicker.openDialog) return isOpen ? <SystemDialog {...props} open={datePicker.openDialog} /> : null;
  return (
    <Modal isVisible={isOpen} animationIn="fadeIn" animationOut="fadeOut" onBackButtonPress={props.onCancel}>
      {isOpen ? <Wheels {...props} /> : null}
    </Modal>
  );
};
