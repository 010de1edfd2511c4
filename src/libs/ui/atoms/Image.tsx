import { Image as PlatformImage, type ImageProps as PlatformImageProps, type ImageStyle } from 'react-native';
import { inOurForm } from '@/core/utils/links';
import { splitStyleProps, type StyleProps } from './styleProps';

export type ImageProps = Omit<PlatformImageProps, keyof StyleProps> &
  Pick<ImageStyle, keyof StyleProps & keyof ImageStyle> & {
    /** A remote picture that stays on the phone once it has been fetched. */
    useFastImage?: boolean;
  };

const remote = (source: PlatformImageProps['source'], isKept?: boolean): PlatformImageProps['source'] => {
  if (!source || typeof source !== 'object' || !('uri' in source)) return source;
  const uri = source.uri && inOurForm(source.uri);
  return isKept ? { cache: 'force-cache', ...source, uri } : { ...source, uri };
};

export const Image = ({ style, useFastImage, source, ...props }: ImageProps) => {
  const split = splitStyleProps(props);
  return (
    <PlatformImage
      {...split.others}
      source={remote(source, useFastImage)}
      style={[split.style as ImageStyle, style]}
    />
  );
};
