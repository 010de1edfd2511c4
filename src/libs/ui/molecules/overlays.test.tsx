/*
 * Tests what lies over a screen: sheets, dialogs and tooltips, and above all what makes them go
 * away. Most tests draw the part and act as a user, a navigation or the store would, then look at
 * which texts remain; the place of a tooltip is checked as plain arithmetic. One shared mock of
 * the function that keepPlace returns shows when an overlay has taken the user back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { goBack, navigate } from '@/core/navigation';
import { verifyPinNotifier } from '@/core/session/pin';
import { setCurrentScreen, store } from '@/core/state';
import { lock, unlock } from '@/core/state/slices/pinCode';
import {
  Alert,
  BottomSheet,
  Dialog,
  Text,
  TooltipContext,
  TooltipPopup,
  TooltipProvider,
  type BottomSheetRef,
  type TooltipControls,
} from '@/libs/ui';
import { draw } from '@/testing/draw';
import { openApp } from '@/testing/openApp';
import { placeTooltip } from './tooltip/placement';

const mockGoBack = jest.fn();
// Only keepPlace is replaced; the rest of the module stays real. Jest lifts this call above the
// imports and lets its factory use outer variables only if their names begin with `mock`, so the
// prefix of mockGoBack has to stay.
jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual<object>('@/platform/dialogs'),
  keepPlace: () => mockGoBack,
}));
// All tests share this mock; uncleared, the calls of one would be counted in the next.
beforeEach(() => mockGoBack.mockClear());

describe('a sheet', () => {
  const onClose = jest.fn();
  beforeEach(async () => {
    onClose.mockClear();
    // Drawing a sheet doesn't show it; `present()` on its ref does. The checks on both sides of
    // that call make sure that each case below starts from a sheet that has really opened.
    const sheet = createRef<BottomSheetRef>();
    await draw(
      <BottomSheet ref={sheet} onClose={onClose}>
        <Text>Chọn ngân hàng</Text>
      </BottomSheet>,
    );
    expect(screen.queryByText('Chọn ngân hàng')).toBeNull();
    await act(() => sheet.current?.present());
    expect(screen.getByText('Chọn ngân hàng')).toBeTruthy();
  });

  test.each([
    ['a press beside it', () => fireEvent.press(screen.getByTestId('bottom_sheet.backdrop'))],
    ['the right PIN', () => act(() => verifyPinNotifier.notify())],
  ])('closes after %s', async (_, close) => {
    // The two ways to close are quite different, a press and a signal from outside the tree, yet
    // must end alike: content gone, the owner told once, and one return to the former place.
    await close();
    expect(screen.queryByText('Chọn ngân hàng')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(mockGoBack).toHaveBeenCalledTimes(1);
  });
});

test('a dialog and a sheet stay with their screen when a notification opens another one', async () => {
  const sheet = createRef<BottomSheetRef>();
  const Order = () => (
    <>
      <Alert visible>
        <Text>Huỷ lệnh này?</Text>
      </Alert>
      <BottomSheet ref={sheet}>
        <Text>Chọn ngân hàng</Text>
      </BottomSheet>
    </>
  );
  // The order screen is a route of the opened app, so that going to the blog covers it as it would
  // for a user.
  await openApp({ routes: { STOrderDetail: Order }, open: [['STOrderDetail']], others: ['BlogScreen'] });
  await act(() => sheet.current?.present());
  const open = () => ['Huỷ lệnh này?', 'Chọn ngân hàng'].filter((text) => screen.queryByText(text));
  expect(open()).toHaveLength(2);

  await act(() => navigate('BlogScreen', { slug: 'lai-suat' }));
  expect(open()).toEqual([]);
  // Whoever can't see it isn't taken back to what is covered now.
  expect(mockGoBack).not.toHaveBeenCalled();
  // An answer that comes late opens nothing over it, either.
  await act(() => sheet.current?.present());
  // The ref still works while the screen is covered, which is why a late `present()` has to be
  // tried.
  expect(open()).toEqual([]);
  await act(() => goBack());
  // The dialog is back because its `visible` was true all along. The sheet isn't: being covered
  // closed it, and the late call wasn't saved up for the return.
  expect(open()).toEqual(['Huỷ lệnh này?']);
});

test('a dialog is left by an answer or by the way back, and a busy answer takes no press', async () => {
  const onClose = jest.fn();
  const onPress = jest.fn();
  const question = (loading: boolean) => (
    <Dialog isVisible title="Huỷ lệnh?" onClose={onClose} main={{ label: 'Huỷ lệnh', loading, onPress }} />
  );
  // Drawn busy first, so that the same press can be seen to fail and then, with `loading` off, to
  // count once.
  const { rerender } = await draw(question(true));
  const answer = () => fireEvent.press(screen.getByRole('button', { name: 'Huỷ lệnh' }));
  await answer();
  expect(onPress).not.toHaveBeenCalled();
  await rerender(question(false));
  await answer();
  expect(onPress).toHaveBeenCalledTimes(1);
  // `requestClose` is what React Native's Modal gets from Android's back button. fireEvent climbs
  // from the title to the nearest ancestor that handles it.
  await fireEvent(screen.getByText('Huỷ lệnh?'), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a press beside a dialog closes it only where it says so, whether or not it has a cross', async () => {
  const onClose = jest.fn();
  const pressBeside = () => {
    // The backdrop has no text or role to find it by, so it is known by its props: it takes a
    // press but isn't accessible. The first match is the one used.
    const [backdrop] = screen.container.queryAll(
      ({ props }) => props.accessible === false && !!props.onClick,
    );
    return fireEvent.press(backdrop!);
  };
  // First a cross without `closesBeside`, then the reverse, which shows that the cross has no say
  // in what a press beside the dialog does.
  const { rerender } = await draw(<Dialog isVisible title="Đổi điểm?" onClose={onClose} hasCross />);
  await pressBeside();
  expect(onClose).not.toHaveBeenCalled();
  await rerender(<Dialog isVisible title="Đổi điểm?" onClose={onClose} closesBeside />);
  await pressBeside();
  expect(onClose).toHaveBeenCalledTimes(1);
});

/**
 * The second row below cuts this to 20 characters at the same anchor, so those two rows differ in
 * the length of the text alone.
 */
const LONG = 'Mười hai tháng, ba mươi ngày';

// The arrow lies 5 short of the anchor's middle, from whichever side is used: 150 + 8 - 5 = 153
// from the left, and 390 - 310 - 5 = 75 from the right. At either edge the bubble keeps a distance
// of 8.
test.each([
  ['long, in the middle', 150, 16, LONG, { left: 15, width: 360 }, { left: 153 }],
  ['short, in the middle', 150, 16, LONG.slice(0, 20), { left: 134 }, { left: 153 }],
  ['short, at the right', 300, 20, 'Phí', { right: 50 }, { right: 75 }],
  ['long, at the left', 100, 16, LONG, { left: 84, maxWidth: 298 }, { left: 103 }],
  ['at the left edge', 16, 16, 'Phí', { left: 8 }, { left: 19 }],
  ['at the right edge', 358, 16, 'Phí', { right: 8 }, { right: 19 }],
])('the place of a tooltip: %s', (_, x, width, content, bubble, arrow) => {
  // The anchor ends at 100 + 16 = 116, where the arrow begins; the bubble follows 10 below.
  // toMatchObject compares just the listed properties, so a row can leave out the others.
  expect(placeTooltip({ x, y: 100, width, height: 16 }, content, 390)).toMatchObject({
    bubble: { top: 126, ...bubble },
    arrow: { top: 116, ...arrow },
  });
});

test('the app has one tooltip, which goes with its screen and with the lock', async () => {
  let controls!: TooltipControls;
  await draw(
    <TooltipProvider>
      <TooltipContext.Consumer>
        {(given) => {
          // Takes the controls out of the tree, so that the test can call them as a screen would.
          controls = given as TooltipControls;
          return null;
        }}
      </TooltipContext.Consumer>
    </TooltipProvider>,
  );
  const anchor = { x: 10, y: 10, width: 16, height: 16 };
  await act(() => controls.showTooltip('Phí', anchor, { backgroundColor: 'black', color: 'pink' }));
  await act(() => controls.showTooltip('Lãi', anchor));
  expect(screen.queryByText('Phí')).toBeNull();
  // The second call names no colours, yet the text is pink: those of the first call remain in
  // force.
  expect(screen.getByText('Lãi')).toHaveStyle({ color: 'pink' });

  await act(() => void store.dispatch(setCurrentScreen({ currentScreen: 'BlogScreen' })));
  expect(screen.queryByText('Lãi')).toBeNull();
  await act(() => controls.showTooltip('Lãi', anchor));

  // Locked and unlocked before the check: the tooltip has to be gone for good, not just hidden
  // while the lock is on.
  await act(() => void store.dispatch(lock()));
  await act(() => void store.dispatch(unlock()));
  expect(screen.queryByText('Lãi')).toBeNull();
});

test('help breaks its lines where the text says so', async () => {
  await draw(<TooltipPopup visible onClose={jest.fn()} title="Lãi" description="Một.<br/>Hai." />);
  // Both sentences are found as one string, so the `<br/>` has become a line break within a single
  // text.
  expect(screen.getByText('Một.\nHai.')).toBeTruthy();
});
