import { useState } from 'react';
import { DocumentPath, inLanguage, useSubscriberDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';

/** The web page that introduces a kind of savings. */
export interface IntroductionPage {
  title?: string;
  url: string;
  enabled?: boolean;
}

/** Follows the configuration; the last page stays when a new version names none. */
export const useIntroductionLink = (kind: 'fs' | 'ts') => {
  const { language } = useTranslation();
  const { data } = useSubscriberDocument<Record<typeof kind, IntroductionPage>>(
    DocumentPath.configs_saving_introductions,
  );
  const [page, setPage] = useState<IntroductionPage>();
  const arrived = data[kind];
  if (arrived && arrived !== page) setPage(arrived);
  return page?.enabled ? inLanguage(page, language) : undefined;
};
