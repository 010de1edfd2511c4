import { Video, type VideoProps, type VideoRef } from '@/platform/video';

export type STVideoRef = VideoRef;

interface Loaded {
  naturalSize: { width: number; height: number };
}

export interface STVideoProps extends Omit<VideoProps, 'fit' | 'onLoad' | 'uri'> {
  source: { uri: string };
  resizeMode?: 'cover' | 'stretch';
  onLoad?: (video: Loaded) => void;
}

/** A video that its owner starts, stops and winds. */
export const STVideo = ({ source, resizeMode, onLoad, ...video }: STVideoProps) => (
  <Video
    {...video}
    uri={source.uri}
    fit={resizeMode === 'stretch' ? 'fill' : 'cover'}
    onLoad={(naturalSize) => onLoad?.({ naturalSize })}
  />
);
