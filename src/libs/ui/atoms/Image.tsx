import { Image as PlatformImage, type ImageProps as PlatformImageProps, type ImageStyle } from 'react-native';
import { splitStyleProps, type StyleProps } from './styleProps';

export type ImageProps = Omit<PlatformImageProps, keyof StyleProps> &
  Pick<ImageStyle, keyof StyleProps & keyof ImageStyle> & {
    /** For remote pictures: they stay on the phone once they are fetched. */
    useFastImage?: boolean;
  };

export const Image = ({ style, useFastImage: _useFastImage, ...props }: ImageProps) => {
  const split = splitStyleProps(props);
  return <PlatformImage {...split.others} style={[split.style as ImageStyle, style]} />;
};
