/*
 * Uses the mark of PremiumVietQRIcon with blue letters and a red accent.
 */
import { VietQrMark } from '../drawings/VietQrMark';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const VietQrLogo = picture(66, 23, () => <VietQrMark letters="#1B4F8F" accent={palette.red} />);
