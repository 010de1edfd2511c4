import { openFound } from '../hooks';
import { noteScreen } from '../navigation';
import { t } from '../texts';
import { showWhile } from '../toast';

/** Opens what a server has to name first. A push has no button that could show the wait. */
export const followLink = (find: () => Promise<unknown>) => {
  const isHere = noteScreen({ mayLock: true });
  return showWhile(openFound(find, isHere), t('common.loading'), isHere);
};
