import { defineTexts } from '@/core/texts';
import vi from './vi';

declare module '@/core/texts' {
  interface Texts {
    kit: typeof vi;
  }
}

export const texts = defineTexts({ vi, en: () => import('./en') });
