import { getThumbnailAsync } from 'expo-video-thumbnails';
import { useEffect, useState, type ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

export type VideoPreviewProps = {
  /** Of a file on the phone. */
  uri: string;
  style?: StyleProp<ImageStyle>;
  /** Stands there until there is a picture, and where none can be made. */
  children: ReactNode;
};

/** A picture out of a video. */
export const VideoPreview = ({ uri, style, children }: VideoPreviewProps) => {
  const [picture, setPicture] = useState<string>();
  useEffect(() => {
    getThumbnailAsync(uri).then(
      (still) => setPicture(still.uri),
      () => undefined,
    );
  }, [uri]);
  return picture ? <Image source={{ uri: picture }} resizeMode="cover" style={style} /> : children;
};
