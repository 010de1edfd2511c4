import type { ImageProps } from '../../atoms/Image';
import { Image } from '../../atoms/Image';
import { SCREEN_WIDTH } from '../../sizing';

/** Banners of insurance are as wide as the window. */
export const BANNER_HEIGHT = (SCREEN_WIDTH * 600) / 1125;

export const Banner = ({ source }: Pick<ImageProps, 'source'>) => (
  <Image source={source} width={SCREEN_WIDTH} height={BANNER_HEIGHT} resizeMode="contain" />
);
