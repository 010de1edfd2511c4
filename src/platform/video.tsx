import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView, type WebViewRef } from './web-view';

export type VideoRef = {
  /** In seconds from the start. */
  seek: (second: number) => void;
};

export type VideoProps = {
  uri: string;
  paused: boolean;
  /** Called with the picture's own size when the video can be played. */
  onLoad?: (size: { width: number; height: number }) => void;
  onEnd?: () => void;
  onError?: () => void;
  /** How the picture fills the frame; it is cropped unless told. */
  fit?: 'cover' | 'fill';
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoRef>;
};

// The address stands in a script: nothing in it may end that script.
const pageOf = (uri: string, fit: string) => `<!doctype html>
<meta name="viewport" content="width=device-width,initial-scale=1">
<style>html,body{margin:0;height:100%;background:#000}video{width:100%;height:100%;object-fit:${fit}}</style>
<video playsinline preload="auto"></video>
<script>
  const video = document.querySelector('video');
  const tell = (what) => () => window.ReactNativeWebView.postMessage(what);
  // An iPhone loads no picture before it is told to play.
  video.onloadedmetadata = () => tell('load ' + video.videoWidth + ' ' + video.videoHeight)();
  video.onended = tell('end');
  video.onerror = tell('error');
  video.src = ${JSON.stringify(uri).replace(/</g, '\\u003c')};
</script>`;

/** A video that fills its frame. It has no controls of its own. */
export const Video = ({ uri, paused, fit = 'cover', style, ref, ...reports }: VideoProps) => {
  const page = useRef<WebViewRef>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const run = (script: string) => page.current?.injectJavaScript(`${script};true`);
  useImperativeHandle(ref, () => ({ seek: (second) => run(`video.currentTime = ${Number(second)}`) }));

  const play = useEffectEvent(() => run(paused ? 'video.pause()' : 'video.play()'));
  useEffect(() => {
    if (isLoaded) play();
  }, [isLoaded, paused]);

  const hear = (message: string) => {
    const [what, width, height] = message.split(' ');
    if (what === 'load') {
      setIsLoaded(true);
      reports.onLoad?.({ width: Number(width), height: Number(height) });
    }
    if (what === 'end') reports.onEnd?.();
    if (what === 'error') reports.onError?.();
  };
  return (
    <WebView
      ref={page}
      source={{ html: pageOf(uri, fit) }}
      style={style}
      scrollEnabled={false}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
    />
  );
};
