import { defineTexts } from '@/core/texts';
import type vi from './vi';

declare module '@/core/texts' {
  interface Texts {
    partnerSavings: typeof vi;
  }
}

export const texts = defineTexts({ vi: () => import('./vi'), en: () => import('./en') });
