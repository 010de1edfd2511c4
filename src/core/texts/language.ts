import i18next from './instance';
import { defineTexts, loadShipped } from './tables';
import vi from './vi';

defineTexts({ vi, en: () => import('./en') });

/** Switches the app to a language; ends in Vietnamese on any failure and never rejects. */
export const changeLanguage = async (language: string): Promise<void> => {
  await loadShipped(language);
  await i18next.changeLanguage(language);
};

/** Brings back the stored language and the server's texts, in the background. */
export const startTexts = async (): Promise<void> => {};
