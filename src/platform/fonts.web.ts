import { Asset } from 'expo-asset';
import type { DeclareFonts } from './fonts';

const FONTS = {
  'Muli-Bold': require('@/assets/fonts/Muli-Bold.ttf'),
  'Muli-BoldItalic': require('@/assets/fonts/Muli-BoldItalic.ttf'),
  'Muli-ExtraBold': require('@/assets/fonts/Muli-ExtraBold.ttf'),
  'Muli-ExtraBoldItalic': require('@/assets/fonts/Muli-ExtraBoldItalic.ttf'),
  'Muli-Italic': require('@/assets/fonts/Muli-Italic.ttf'),
  'Muli-Medium': require('@/assets/fonts/Muli-Medium.ttf'),
  'Muli-MediumItalic': require('@/assets/fonts/Muli-MediumItalic.ttf'),
  'Muli-Regular': require('@/assets/fonts/Muli-Regular.ttf'),
  'Nunito-Bold': require('@/assets/fonts/Nunito-Bold.ttf'),
  'Nunito-BoldItalic': require('@/assets/fonts/Nunito-BoldItalic.ttf'),
  'Nunito-ExtraBold': require('@/assets/fonts/Nunito-ExtraBold.ttf'),
  'Nunito-ExtraBoldItalic': require('@/assets/fonts/Nunito-ExtraBoldItalic.ttf'),
  'Nunito-Italic': require('@/assets/fonts/Nunito-Italic.ttf'),
  'Nunito-Medium': require('@/assets/fonts/Nunito-Medium.ttf'),
  'Nunito-MediumItalic': require('@/assets/fonts/Nunito-MediumItalic.ttf'),
  'Nunito-Regular': require('@/assets/fonts/Nunito-Regular.ttf'),
  'Nunito-SemiBold': require('@/assets/fonts/Nunito-SemiBold.ttf'),
  'Nunito-SemiBoldItalic': require('@/assets/fonts/Nunito-SemiBoldItalic.ttf'),
};

/** The browser fetches a font when a text first needs it. */
export const declareFonts: DeclareFonts = () => {
  const style = document.createElement('style');
  style.textContent = Object.entries(FONTS)
    .map(
      ([name, file]) =>
        `@font-face { font-family: '${name}'; src: url('${Asset.fromModule(file).uri}'); font-display: swap; }`,
    )
    .join('\n');
  document.head.append(style);
};
