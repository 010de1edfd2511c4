import { FlagENOnboard } from '@/assets/icons/FlagENOnboard';
import { FlagVNOnboard } from '@/assets/icons/FlagVNOnboard';

export const LANGUAGE_FLAG_MAP = { vi: FlagVNOnboard, en: FlagENOnboard } as const;
