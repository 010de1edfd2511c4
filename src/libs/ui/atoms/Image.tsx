import { Image as PlatformImage, type ImageProps as PlatformImageProps, type ImageStyle } from 'react-native';
import { splitStyleProps, type StyleProps } from './styleProps';

export type ImageProps = Omit<PlatformImageProps, keyof StyleProps> &
  Pick<ImageStyle, keyof StyleProps & keyof ImageStyle> & {
    /** A remote picture that stays on the phone once it has been fetched. */
    useFastImage?: boolean;
  };

const cached = (source: PlatformImageProps['source']): PlatformImageProps['source'] =>
  source && typeof source === 'object' && 'uri' in source ? { cache: 'force-cache', ...source } : source;

export const Image = ({ style, useFastImage, source, ...props }: ImageProps) => {
  const split = splitStyleProps(props);
  return (
    <PlatformImage
      {...split.others}
      source={useFastImage ? cached(source) : source}
      style={[split.style as ImageStyle, style]}
    />
  );
};
