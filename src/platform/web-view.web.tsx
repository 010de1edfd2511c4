import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './web-view';

type PageWindow = Window & {
  ReactNativeWebView?: { postMessage: (message: string) => void };
  eval: (script: string) => void;
};
type AnyEvent = Parameters<NonNullable<WebViewProps['onNavigationStateChange']>>[0];

/** A frame keeps its page from navigating the app away. */
const ALLOWED = ['allow-forms', 'allow-popups', 'allow-modals', 'allow-downloads'];

/** Text that somebody else has written would run as a page of the app's own origin. */
export const sandboxOf = ({ source, javaScriptEnabled = true }: WebViewProps) => [
  ...ALLOWED,
  ...(javaScriptEnabled ? ['allow-scripts'] : []),
  ...(source && 'html' in source ? [] : ['allow-same-origin']),
];

/** The page's window, if it is one of this origin: only that one lets itself be read. */
const readPage = (frame: HTMLIFrameElement | null) => {
  try {
    const page = frame?.contentWindow as PageWindow | null | undefined;
    return page?.location.href ? page : undefined;
  } catch {
    return undefined;
  }
};

/** Pages that tell their address while they load, by where they begin. What follows them does so, too. */
const telling = new Set<string>();
/** The message may still be on its way when the page is there. */
const ADDRESS_DUE = 1000;

/**
 * A page in a frame. Its messages arrive as on a phone when it posts them to the window around it. A page of
 * another origin is asked to post `{ address }` whenever its address changes, as nobody else can tell. When that doesn't
 * come, the browser shows a page of its own about a lost connection.
 */
export const WebView = ({ ref, ...props }: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const { source, style, testID } = props;
  const hasTold = useRef(false);
  const hasShown = useRef(false);
  const html = source && 'html' in source ? source.html : undefined;
  const uri = source && 'uri' in source ? source.uri : undefined;

  /** As on a phone, each page that follows the first one is told when it begins to load, too. */
  const reportAddress = (url: string) => {
    const report = (loading: boolean) => props.onNavigationStateChange?.({ url, loading } as AnyEvent);
    if (hasShown.current) report(true);
    hasShown.current = true;
    report(false);
  };

  const reportMessage = (data: string) =>
    props.onMessage?.({ nativeEvent: { data, url: uri ?? '' } } as never);

  const run = (script: string) => readPage(frame.current)?.eval(script);

  useImperativeHandle(ref, () => ({
    goBack: () => readPage(frame.current)?.history.back(),
    reload: () => {
      if (frame.current && uri) frame.current.src = uri;
    },
    injectJavaScript: run,
  }));

  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (!frame.current || sender !== frame.current.contentWindow) return;
    if (typeof data === 'string') reportMessage(data);
    else if (typeof data?.address === 'string') {
      hasTold.current = true;
      telling.add(uri ?? '');
      reportAddress(data.address);
    }
  });

  useEffect(() => {
    const hear = (event: MessageEvent) => receive(event);
    globalThis.addEventListener('message', hear);
    return () => globalThis.removeEventListener('message', hear);
  }, []);

  const checkAddress = () => {
    if (!hasTold.current) props.onError?.({ nativeEvent: { description: '' } } as never);
    hasTold.current = false;
  };

  const finishLoading = () => {
    const isTold = hasTold.current;
    if (isTold) hasTold.current = false;
    else if (telling.has(uri ?? '')) setTimeout(checkAddress, ADDRESS_DUE);
    const page = readPage(frame.current);
    if (page) {
      page.ReactNativeWebView = { postMessage: reportMessage };
      if (props.injectedJavaScript) run(props.injectedJavaScript);
      if (!isTold) reportAddress(page.location.href);
    }
    props.onLoadProgress?.({ nativeEvent: { progress: 1 } } as never);
    props.onLoadEnd?.({ nativeEvent: { url: uri ?? '' } } as never);
  };

  const startLoading = useEffectEvent(() =>
    props.onLoadStart?.({ nativeEvent: { url: uri ?? '' } } as never),
  );

  useEffect(() => startLoading(), [uri, html]);

  return (
    <View style={style} testID={testID}>
      <iframe
        ref={frame}
        sandbox={sandboxOf(props).join(' ')}
        allow="camera; clipboard-write; geolocation; autoplay"
        allowFullScreen={props.allowsFullscreenVideo}
        src={uri}
        srcDoc={html}
        title={props.accessibilityLabel ?? 'page'}
        // As on a phone, a page without a ground of its own is white.
        style={{ border: 0, width: '100%', height: '100%', backgroundColor: 'white' }}
        onLoad={finishLoading}
      />
    </View>
  );
};
