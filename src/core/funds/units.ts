import { t } from '../texts';
import { formatNumber } from '../utils/numbers';

/** Fund units as the app shows them: "1,234.57 CCQ", or two dashes for what isn't known. */
export const inUnits = (units?: number | null): string =>
  units === undefined || units === null ? '--' : `${formatNumber(units)} ${t('common.mf_unit')}`;
