import { MAVELO_WEBPAGE_URL } from '@/core/constants';

/** The page that tells how shares of a building are bought, paid for and sold. */
export const INTRODUCTION_URL = `${MAVELO_WEBPAGE_URL}/gioi-thieu-bat-dong-san?webview=yes`;
