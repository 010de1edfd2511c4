import { useEffect, useState } from 'react';
import { useTranslation } from '@/core/texts';
import { announce } from '@/platform/announce';

/** What appears while the customer is busy elsewhere on the screen is said to whoever can't see it. */
export const useAnnounced = (text: string | undefined | null) => {
  useEffect(() => {
    if (text?.trim()) announce(text);
  }, [text]);
};

/** What is typed on a pad, after each key; "" when nothing is left of it. A pad that is closed has no entry. */
export const useAnnouncedEntry = (entry: string | undefined) => {
  const { t } = useTranslation();
  const [hasTyped, setHasTyped] = useState(false);
  if (entry && !hasTyped) setHasTyped(true);
  useAnnounced(entry === '' && hasTyped ? t('common.cleared') : entry);
};

/** How many rows of a list are left while something is looked for in it; no number as long as nobody knows. */
export const useAnnouncedMatches = (wanted: string, number: number | undefined) => {
  const { t } = useTranslation();
  useAnnounced(wanted.trim() && number !== undefined ? t('common.found', { number }) : undefined);
};
