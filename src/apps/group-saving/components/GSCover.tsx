import type { ComponentProps } from 'react';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Image } from '@/libs/ui';

const USUAL = fromCDN('static/mavelo-apps-v2/home-saving-screen/cover_home_saving.png');

interface GSCoverProps extends Omit<ComponentProps<typeof Image>, 'source'> {
  /** Undefined as long as the group is not known. */
  image?: string | null;
}

/** The picture that a group has chosen, or the usual one. */
export const GSCover = ({ image, ...others }: GSCoverProps) => (
  <Image
    source={image === undefined ? undefined : { uri: image || USUAL }}
    useFastImage
    width="100%"
    height={160}
    resizeMode="cover"
    backgroundColor={themeColors.primary10}
    {...others}
  />
);
