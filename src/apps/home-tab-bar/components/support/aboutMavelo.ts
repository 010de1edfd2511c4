import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { ACBCLogo } from '@/assets/images/ACBCLogo';
import { BIDVLogo } from '@/assets/images/BIDVLogo';
import { DCLogo } from '@/assets/images/DCLogo';
import { NewsLogo } from '@/assets/images/NewsLogo';
import { RodizoBigLogo } from '@/assets/images/RodizoBigLogo';
import { ZaloPayLogo } from '@/assets/images/ZaloPayLogo';
import type { TextKey } from '@/core/texts';

export interface AboutTile {
  logo: ComponentType<SvgProps>;
  description: TextKey;
  /** The logo is twice as wide as high. */
  fullWidth?: boolean;
}

/** Who stands behind the app, and who writes about it. */
export const ABOUT_MAVELO: AboutTile[] = [
  { logo: ACBCLogo, description: 'home.about_acbc' },
  { logo: BIDVLogo, description: 'home.about_bidv' },
  { logo: RodizoBigLogo, description: 'home.about_rodizo' },
  { logo: DCLogo, description: 'home.about_dc' },
  { logo: ZaloPayLogo, description: 'home.about_tiki' },
  { logo: NewsLogo, description: 'home.about_news', fullWidth: true },
];
