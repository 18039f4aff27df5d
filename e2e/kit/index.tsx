import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { useFonts } from 'expo-font';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { navigationRef } from '@/navigation';
import { iconFonts } from '@/ui/icons/fonts';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { Notify } from '@/ui/widgets/Notify';
import { Buttons } from './buttons';
import { DetailPage } from './detailPage';
import { Headers } from './headers';
import { Icons } from './icons';
import { Labels } from './labels';
import { Loaders } from './loaders';
import { Notices } from './notices';
import { Pictures } from './pictures';
import { Texts } from './texts';

const SECTIONS = { Icons, Buttons, Headers, Labels, Loaders, Notices, Pictures, Texts, DetailPage };

const Stack = createNativeStackNavigator();

/** Every widget in every state. `#Buttons` behind the page's address opens that section. */
function Gallery() {
  const [isLoaded] = useFonts(iconFonts);
  if (!isLoaded) return null;

  return (
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <NavigationContainer ref={navigationRef} theme={DefaultTheme}>
          <Stack.Navigator initialRouteName={window.location.hash.slice(1) || 'Icons'}>
            {Object.entries(SECTIONS).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} options={{ headerShown: false }} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
        <Notify />
        <FlashNoticeWithButton />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

registerRootComponent(Gallery);
