import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { WCityPicker, WTabBar, type BottomSheetRef } from '@/libs/ui';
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
