import { ApolloProvider } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Toast from 'react-native-toast-message';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { client } from '@/core/graphql';
import { persistor, store } from '@/core/state';
import { toastConfig, TooltipProvider } from '@/libs/ui';
import { RootNavigator } from './RootNavigator';

export const App = () => (
  <GestureHandlerRootView style={styles.whole}>
    <ApolloProvider client={client}>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <TooltipProvider>
            <RootNavigator />
          </TooltipProvider>
          <Toast config={toastConfig} />
        </PersistGate>
      </Provider>
    </ApolloProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
