import { validateEmail } from './email';

test.each([
  ['minh.anh@tamberlow.example', true],
  ['MINH@TAMBERLOW.VN', true],
  ['"minh anh"@tamberlow.vn', true],
  ['minh@[10.0.0.1]', true],
  ['nguyễn.anh@tamberlow.vn', false],
  ['', false],
  ['minh@tamberlow', false],
  ['minh..anh@tamberlow.vn', false],
  ['minh@tamberlow.v', false],
  ['minh anh@tamberlow.vn', false],
  ['minh@tamberlow.vn ', false],
])('"%s": %s', (text, isValid) => {
  expect(validateEmail(text)).toBe(isValid);
});
