import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './video';

export const Video = ({ uri, paused, fit = 'cover', onLoad, onEnd, onError, style, ref }: VideoProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seek: (second) => {
      if (video.current) video.current.currentTime = second;
    },
  }));
  useEffect(() => {
    if (paused) video.current?.pause();
    // A video that can't be played reports it as an error of its own.
    else video.current?.play().catch(() => undefined);
  }, [paused]);
  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        playsInline
        preload="auto"
        onLoadedData={({ currentTarget }) =>
          onLoad?.({ width: currentTarget.videoWidth, height: currentTarget.videoHeight })
        }
        onEnded={onEnd}
        onError={onError}
        style={{ width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
};
