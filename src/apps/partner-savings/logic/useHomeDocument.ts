import { DocumentPath, inLanguage, useQueryDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';

interface HomeDocument {
  announcement: {
    visible?: boolean;
    title?: string;
    /** A text's key, or a text. */
    description?: string;
    cta?: { title?: string; link?: string };
  };
  /** By product code; lines are separated by a backslash and an n. */
  products: { description?: Record<string, string> };
}

/** What the configuration says on the partner's front page. */
export const useHomeDocument = () => {
  const { language } = useTranslation();
  const { data } = useQueryDocument<HomeDocument>(DocumentPath.configs_sc_lending_home);
  return inLanguage(data, language);
};
