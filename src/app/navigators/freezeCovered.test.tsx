/*
 * Opens two screens above the first, closes both in one step and checks that the first one's
 * content learns it has the focus again.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { navigationRef, useIsFocused } from '@/navigation';
import { freezeCovered } from './freezeCovered';

const Stack = createNativeStackNavigator();

/**
 * Asks for the focus from inside the content that freezes, the place where a change can go
 * unheard.
 */
const Part = () => (useIsFocused() ? <Text>in front</Text> : null);
const First = () => <Part />;
const Other = () => null;

test('a screen above which two close at once knows that it is in front', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={freezeCovered}>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Other} />
        <Stack.Screen name="Third" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Two are needed: the top screen doesn't count as a cover, so First would go on drawing under
  // Second alone.
  for (const name of ['Second', 'Third']) await act(() => navigationRef.dispatch(StackActions.push(name)));
  expect(screen.queryByText('in front')).toBeNull();
  await act(() => navigationRef.dispatch(StackActions.pop(2)));
  expect(screen.getByText('in front')).toBeTruthy();
});
