// Draws the kit in all its variations, for whoever works on it: open the browser version with ?gallery, or with
// ?gallery=buttons&look=premium&lang=en for one section in one look and language. Development only.
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { Provider } from 'react-redux';
import { setAppTheme, store } from '@/core/state';
import { changeLanguage, Language } from '@/core/texts';
import { changeTheme, defaultTheme, premiumTheme, themeColors } from '@/core/theme';
import '../texts';
import '../texts/wealth';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { TouchArea } from '../atoms/TouchArea';
import { SheetLayer } from '../molecules/SheetLayer';
import { TooltipProvider } from '../molecules/tooltip';
import { toastConfig } from '../templates/toastConfig';
import { sections } from './sections';

type Look = 'default' | 'premium';

const wear = (look: Look) => {
  changeTheme(look === 'premium' ? premiumTheme : defaultTheme);
  store.dispatch(setAppTheme({ appTheme: look }));
};

const Chip = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <TouchArea
    onPress={onPress}
    paddingHorizontal={12}
    paddingVertical={4}
    borderRadius={16}
    backgroundColor={isChosen ? themeColors.primary100 : themeColors.surfacePrimary}
  >
    <Text size={12} color={isChosen ? themeColors.iconInButton : themeColors.text100}>
      {name}
    </Text>
  </TouchArea>
);

const asked = new URLSearchParams(globalThis.location?.search);
if (asked.get('lang') === 'en') void changeLanguage(Language.EN);

const GalleryScreen = () => {
  const [look, setLook] = useState<Look>(() => {
    const first = asked.get('look') === 'premium' ? 'premium' : 'default';
    wear(first);
    return first;
  });
  const [name, setName] = useState(() => asked.get('gallery') || Object.keys(sections)[0]!);
  const Section = sections[name];
  return (
    <ScrollView key={look} style={{ flex: 1, backgroundColor: themeColors.background700 }}>
      <ScrollView horizontal contentContainerStyle={{ gap: 8, padding: 16 }}>
        {(['default', 'premium'] as const).map((each) => (
          <Chip
            key={each}
            name={each}
            isChosen={each === look}
            onPress={() => {
              wear(each);
              setLook(each);
            }}
          />
        ))}
        {Object.keys(sections).map((each) => (
          <Chip key={each} name={each} isChosen={each === name} onPress={() => setName(each)} />
        ))}
      </ScrollView>
      <Box paddingHorizontal={16} paddingBottom={32}>
        {Section && <Section />}
      </Box>
    </ScrollView>
  );
};

const Stack = createNativeStackNavigator();

export const Gallery = () => (
  <GestureHandlerRootView>
    <Provider store={store}>
      <SafeAreaProvider>
        <TooltipProvider>
          <NavigationContainer>
            <SheetLayer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Gallery" component={GalleryScreen} />
              </Stack.Navigator>
            </SheetLayer>
          </NavigationContainer>
        </TooltipProvider>
        <Toast config={toastConfig} />
      </SafeAreaProvider>
    </Provider>
  </GestureHandlerRootView>
);
