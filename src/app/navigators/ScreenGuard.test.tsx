/*
 * Draws a throwing screen in a real navigator with guardScreen as its layout, then mends it and
 * presses reload.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { guardScreen } from './ScreenGuard';

jest.mock('@/core/tracking', () => ({ ZuRivivere: { logError: jest.fn() } }));

const Stack = createNativeStackNavigator();

test('a screen that fails to draw can be tried again', async () => {
  // React also reports an error that a boundary has caught, which would clutter the output of a
  // passing test.
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const Screen = () => {
    if (isBroken) throw new Error('odd data');
    return <Text>drawn</Text>;
  };
  await render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={guardScreen}>
        <Stack.Screen name="Screen" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  // The screen must be mended before the press, since reload draws it again at once.
  isBroken = false;
  await fireEvent.press(screen.getByText('error_msg.button.reload'));
  expect(screen.getByText('drawn')).toBeTruthy();
});
