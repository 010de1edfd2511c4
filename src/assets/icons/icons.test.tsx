/*
 * Renders icons and inspects the native props, checking that the premium ones resize only their
 * canvas and that three props can each colour an icon.
 */
import { render, screen } from '@testing-library/react-native';
import { CloseIcon } from './CloseIcon';
import { PremiumBankIcon } from './PremiumBankIcon';
import { PremiumMaveloCircleIcon } from './PremiumMaveloCircleIcon';
import { PremiumNapasIcon } from './PremiumNapasIcon';
import { PremiumPiggyBankIcon } from './PremiumPiggyBankIcon';
import { PremiumVietQRIcon } from './PremiumVietQRIcon';

test.each([
  ['bank', PremiumBankIcon, 40, 40],
  ['piggy bank', PremiumPiggyBankIcon, 40, 40],
  ['product mark', PremiumMaveloCircleIcon, 40, 41],
  ['NAPAS', PremiumNapasIcon, 66, 23],
  ['VietQR', PremiumVietQRIcon, 66, 23],
])('the gold %s keeps its size on a larger canvas', async (_, Icon, width, height) => {
  await render(<Icon testID="icon" />);
  expect(screen.getByTestId('icon').props).toMatchObject({ bbWidth: width, bbHeight: height });

  await screen.rerender(<Icon testID="icon" width={80} height={60} />);
  expect(screen.getByTestId('icon').props).toMatchObject({ bbWidth: 80, bbHeight: 60 });
  // A viewBox would reach the native view as vbWidth and stretch the drawing, so its absence shows
  // that only the canvas grew.
  expect(screen.getByTestId('icon').props).not.toHaveProperty('vbWidth');
});

test.each(['color', 'fill', 'stroke'])('callers colour an icon with %s', async (prop) => {
  await render(<CloseIcon {...{ [prop]: '#0055FF' }} testID="icon" />);
  // The rendered tree holds colours as numbers with alpha first, so #0055FF is sought as
  // 0xff0055ff, or 4278212095.
  expect(JSON.stringify(screen.toJSON())).toContain(String(0xff0055ff));
});
