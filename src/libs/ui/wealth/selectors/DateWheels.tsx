import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { Modal } from '../../molecules/Modal';

const ROW = 44;
const FIRST_YEAR = 1900;
const LATEST_YEAR = 2100;

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const MONTHS = range(1, 12);
const YEARS = range(FIRST_YEAR, LATEST_YEAR);

interface ColumnProps {
  name: string;
  values: number[];
  value: number;
  onChoose: (value: number) => void;
}

const Column = ({ name, values, value, onChoose }: ColumnProps) => {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const start = (value - (values[0] ?? 0) - 2) * ROW;
  useEffect(() => {
    list.current?.scrollTo({ y: Math.max(0, start), animated: false });
    // Only the first drawing goes to the value; afterwards the list stays where the finger left it.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return (
    <ScrollView ref={list} showsVerticalScrollIndicator={false} style={{ flex: 1 }}>
      {values.map((one) => (
        <TouchArea
          key={one}
          isChosen={one === value}
          testID={`date_picker.${name}_${one}.touch_area`}
          label={name}
          enableTracking={false}
          hitSlop={{}}
          height={ROW}
          alignItems="center"
          justifyContent="center"
          borderRadius={8}
          backgroundColor={one === value ? themeColors.primary10 : undefined}
          onPress={() => onChoose(one)}
        >
          <Text size={16} bold={one === value} color={one === value ? themeColors.primary100 : undefined}>
            {String(one).padStart(2, '0')}
          </Text>
        </TouchArea>
      ))}
    </ScrollView>
  );
};

interface DateWheelsProps {
  isOpen: boolean;
  date: dayjs.Dayjs;
  /** An earlier day can't be chosen. */
  minimum?: dayjs.Dayjs;
  onConfirm: (date: dayjs.Dayjs) => void;
  onCancel: () => void;
}

const Wheels = ({ date, minimum, onConfirm, onCancel }: Omit<DateWheelsProps, 'isOpen'>) => {
  const { t } = useTranslation();
  const allowed = (day: dayjs.Dayjs) => (minimum && day.isBefore(minimum, 'day') ? minimum : day);
  const [chosen, setChosen] = useState(() => allowed(date));
  // A shorter month ends the day at its last one.
  const move = (unit: 'month' | 'year') => (value: number) =>
    setChosen((now) => allowed(now.set(unit, unit === 'month' ? value - 1 : value)));
  return (
    <Box padding={20} borderRadius={16} backgroundColor={themeColors.popupBackground}>
      <Box flexDirection="row" height={5 * ROW} gap={8} marginBottom={20}>
        <Column
          name="day"
          values={range(1, chosen.daysInMonth())}
          value={chosen.date()}
          onChoose={(day) => setChosen((now) => allowed(now.date(day)))}
        />
        <Column name="month" values={MONTHS} value={chosen.month() + 1} onChoose={move('month')} />
        <Column
          name="year"
          values={minimum ? YEARS.filter((year) => year >= minimum.year()) : YEARS}
          value={chosen.year()}
          onChoose={move('year')}
        />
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

/** Day, month and year to choose from. */
export const DateWheels = ({ isOpen, ...wheels }: DateWheelsProps) => (
  <Modal isVisible={isOpen} animationIn="fadeIn" animationOut="fadeOut" onBackButtonPress={wheels.onCancel}>
    {isOpen ? <Wheels {...wheels} /> : null}
  </Modal>
);
