import { useImperativeHandle, useRef, type Ref } from 'react';
import { WebView as NativeWebView, type WebViewProps as NativeProps } from 'react-native-webview';

/** The handle of a shown page. */
export type WebViewRef = {
  goBack: () => void;
  reload: () => void;
  injectJavaScript: (script: string) => void;
};

/** What the app uses of a web view; in a browser only what a frame can do takes effect. */
export type WebViewProps = Pick<
  NativeProps,
  | 'source'
  | 'style'
  | 'testID'
  | 'accessibilityLabel'
  | 'onLoadStart'
  | 'onLoadProgress'
  | 'onLoadEnd'
  | 'onError'
  | 'onNavigationStateChange'
  | 'onShouldStartLoadWithRequest'
  | 'injectedJavaScript'
  | 'onMessage'
  | 'incognito'
  | 'cacheEnabled'
  | 'userAgent'
  | 'originWhitelist'
  | 'javaScriptEnabled'
  | 'mediaPlaybackRequiresUserAction'
  | 'allowsInlineMediaPlayback'
  | 'allowsBackForwardNavigationGestures'
  | 'allowsLinkPreview'
  | 'pullToRefreshEnabled'
  | 'decelerationRate'
  | 'androidLayerType'
  | 'cacheMode'
  | 'scrollEnabled'
> & { ref?: Ref<WebViewRef> };

export const WebView = ({ ref, ...props }: WebViewProps) => {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  // What a page opens in a window of its own stays in this view; Android would hand it to the phone unchecked.
  return <NativeWebView<object> {...props} ref={view} setSupportMultipleWindows={false} />;
};
