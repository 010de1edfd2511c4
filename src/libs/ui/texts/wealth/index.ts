import { defineTexts } from '@/core/texts';
import vi from './vi';

declare module '@/core/texts' {
  interface Texts {
    wealth: typeof vi;
  }
}

export const wealthTexts = defineTexts({ vi, en: () => import('./en') });
