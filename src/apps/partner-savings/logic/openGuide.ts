import { MAVELO_WEBPAGE_URL } from '@/core/constants';
import { t } from '@/core/texts';
import { inOurForm } from '@/core/utils';
import { openUrl } from '@/platform/open-url';

export type Guide = 'intro' | 'interest_calculator' | 'deposit' | 'withdrawal';

/** Opens a web page that explains savings at the partner; each language has its own address, on our site or elsewhere. */
export const openGuide = (name: Guide) => {
  const address = t(`sc_lending_home_screen.guide_line.${name}_link`);
  void openUrl(inOurForm(address.startsWith('/') ? MAVELO_WEBPAGE_URL + address : address));
};
