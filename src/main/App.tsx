import { ApolloProvider } from '@apollo/client/react';
import { lazy, Suspense } from 'react';
import { Platform, StyleSheet } from 'react-native';
import Toast from 'react-native-toast-message';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { client } from '@/core/graphql';
import { persistor, store } from '@/core/state';
import { toastConfig, TooltipProvider } from '@/libs/ui';
import { FaceReaderPage } from '@/platform/face-reader';
import { GestureRoot } from '@/platform/gesture-root';
import { RootNavigator } from './RootNavigator';

const Providers = () => (
  <GestureRoot style={styles.whole}>
    <ApolloProvider client={client}>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <TooltipProvider>
            <RootNavigator />
          </TooltipProvider>
          {/* Here from the first frame on: the start itself may have something to say. */}
          <Toast config={toastConfig} type="baseToast" />
          <FaceReaderPage />
        </PersistGate>
      </Provider>
    </ApolloProvider>
  </GestureRoot>
);

// While the app is developed, the address ?gallery shows the kit instead.
const Gallery = __DEV__
  ? lazy(() => import('@/libs/ui/gallery').then((m) => ({ default: m.Gallery })))
  : null;
const wantsGallery = () => __DEV__ && Platform.OS === 'web' && window.location.search.includes('gallery');

export const App = () =>
  Gallery && wantsGallery() ? (
    <Suspense fallback={null}>
      <Gallery />
    </Suspense>
  ) : (
    <Providers />
  );

const styles = StyleSheet.create({ whole: { flex: 1 } });
