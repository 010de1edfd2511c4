import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { dayjs } from '@/core/utils';
import { DateWheels, WCityPicker, WTabBar, type BottomSheetRef } from '@/libs/ui';
import { datePicker, type DateDialog } from '@/platform/date-picker';
import * as scrolling from '@/platform/scrolling';
import { connectBackend } from '@/testing/backend';
import { draw } from '@/testing/draw';

test('a city is handed on whole, as often as it is pressed', async () => {
  connectBackend();
  const sheet = createRef<BottomSheetRef>();
  const onSelect = jest.fn();
  await draw(<WCityPicker ref={sheet} onSelect={onSelect} />);
  await act(() => sheet.current?.present());
  const [city] = await screen.findAllByTestId('.city.touch_area');
  await fireEvent.press(city!);
  await fireEvent.press(city!);
  const chosen = { name: expect.any(String), code: expect.any(String) };
  expect(onSelect.mock.calls).toEqual([[expect.objectContaining(chosen)], [expect.objectContaining(chosen)]]);
});

test.each([true, false])('tabs report their place, the active one too (scrolling: %s)', async (slideTab) => {
  const setIndex = jest.fn();
  const routes = [
    { key: 'a', title: 'Tích luỹ' },
    { key: 'b', title: 'Kỳ hạn' },
  ];
  await draw(<WTabBar navigationState={{ index: 1, routes }} setIndex={setIndex} slideTab={slideTab} />);
  await fireEvent.press(screen.getByText('Kỳ hạn'));
  await fireEvent.press(screen.getByText('Tích luỹ'));
  expect(setIndex.mock.calls).toEqual([[1], [0]]);
});

test.each([true, false])(
  'a year that is brought to the middle is chosen (by the customer: %s)',
  async (isTurned) => {
    jest.spyOn(scrolling, 'followDragging').mockImplementation((tell) => {
      tell(isTurned);
      return () => undefined;
    });
    const onConfirm = jest.fn();
    await draw(<DateWheels isOpen date={dayjs('1992-02-29')} onConfirm={onConfirm} onCancel={jest.fn()} />);
    const years = screen.getByTestId('date_picker.year');
    await fireEvent.scroll(years, { nativeEvent: { contentOffset: { y: 85 * 44 + 9 } } });
    await fireEvent.press(screen.getByText('Xác nhận'));
    expect(onConfirm.mock.lastCall[0].format('YYYY-MM-DD')).toBe(isTurned ? '1985-02-28' : '1992-02-29');
  },
);

test('a phone whose clock went an hour ahead in an old year tells the day that was chosen', async () => {
  const openDialog = jest.fn<() => void, [DateDialog]>(() => () => undefined);
  datePicker.openDialog = openDialog;
  const onConfirm = jest.fn();
  await draw(<DateWheels isOpen date={dayjs('1992-05-12')} onConfirm={onConfirm} onCancel={jest.fn()} />);
  const { date, onConfirm: confirm } = openDialog.mock.lastCall![0];
  await act(() => confirm(dayjs(date).year(1968).subtract(1, 'hour').toDate()));
  expect(onConfirm.mock.lastCall[0].format('YYYY-MM-DD')).toBe('1968-05-12');
});
