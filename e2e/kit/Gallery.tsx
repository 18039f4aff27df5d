/*
 * Shows the app's widgets section by section, without the app around them. The address's hash
 * picks the first section, and the sections share one stack with the Android picker and the
 * popover, which open as screens. Nothing is drawn until the icon fonts have loaded. Notices sit
 * beside the navigation container rather than in it, so they stay mounted whichever section is
 * open.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useFonts } from 'expo-font';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { OvLocale } from '@/core/locale';
import { navigationRef } from '@/navigation';
import { AndroidPicker } from '@/ui/form/AndroidPicker';
import { iconFonts } from '@/ui/icons/fonts';
import { PopoverModal } from '@/ui/popover/PopoverScreen';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { Notify } from '@/ui/widgets/Notify';
import { Buttons } from './buttons';
import { DetailPage } from './detailPage';
import { FormControls } from './forms';
import { Headers } from './headers';
import { Icons } from './icons';
import { Labels } from './labels';
import { Loaders } from './loaders';
import { Notices } from './notices';
import { Pictures } from './pictures';
import { Prices } from './prices';
import { Texts } from './texts';

// Runs while the module loads, ahead of the first render.
OvLocale.init();

/**
 * The keys serve as route names and as hashes, so renaming one changes the address that opens it.
 */
const SECTIONS = {
  Icons,
  Buttons,
  Headers,
  Labels,
  Loaders,
  Notices,
  Pictures,
  Texts,
  DetailPage,
  FormControls,
  Prices,
};

/**
 * Root has a single screen, AppStack, which holds the second navigator with the sections.
 */
const Root = createNativeStackNavigator();
const Stack = createNativeStackNavigator();

/** Named as in the app, where pickers and popovers look for the stack that holds them. */
function AppStack() {
  // Cutting off the first character turns #Buttons into Buttons; without a hash the result is
  // empty and Icons opens.
  return (
    <Stack.Navigator initialRouteName={window.location.hash.slice(1) || 'Icons'} screenOptions={{ headerShown: false }}>
      {Object.entries(SECTIONS).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
      <Stack.Screen name="AndroidPicker" component={AndroidPicker} />
      <Stack.Screen
        name="Popover"
        component={PopoverModal}
        options={{ presentation: 'transparentModal', contentStyle: { backgroundColor: 'transparent' } }}
      />
    </Stack.Navigator>
  );
}

/**
 * Every widget in every state, in place of the app: ROOT_COMPONENT=e2e/kit/Gallery.tsx npm run dev
 * `#Buttons` behind the page's address opens that section.
 */
export function App() {
  const [isLoaded] = useFonts(iconFonts);
  // Returning before the fonts are there keeps icons from being drawn without their glyphs.
  if (!isLoaded) return null;

  return (
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <NavigationContainer ref={navigationRef} theme={DefaultTheme}>
          <Root.Navigator screenOptions={{ headerShown: false }}>
            <Root.Screen name="AppStack" component={AppStack} />
          </Root.Navigator>
        </NavigationContainer>
        <Notify />
        <FlashNoticeWithButton />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}
