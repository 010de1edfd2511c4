import { openFound } from '../hooks';
import { noteScreen } from '../navigation';
import { t } from '../texts';
import { hideToast, showToast } from '../toast';

/** In ms: what opens sooner needs no sign. */
const AT_ONCE = 300;

/** Opens what a server has to name first. A push has no button that could show the wait. */
export const followLink = async (find: () => Promise<unknown>) => {
  const isHere = noteScreen({ mayLock: true });
  let isTold = false;
  const timer = setTimeout(() => {
    isTold = isHere();
    if (isTold) showToast(t('common.loading'));
  }, AT_ONCE);
  await openFound(find, () => {
    clearTimeout(timer);
    if (isTold) hideToast();
    return isHere();
  });
};
