import { defineTexts } from '@/core/texts';
import type vi from './vi';

declare module '@/core/texts' {
  interface Texts {
    pin: typeof vi;
  }
}

export const pinTexts = defineTexts({ vi: () => import('./vi'), en: () => import('./en') });
