import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';

import { AndroidPicker } from './AndroidPicker';

const Stack = createNativeStackNavigator();

// A list that fits on a phone's screen never scrolls, so what it leaves out at first stays out.
test('a short list has all its rows when the last one is chosen', async () => {
  const times = ['15:00', '15:30', '16:00', '16:30', '17:00', '17:30', '18:00'];
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="AndroidPicker"
          component={AndroidPicker}
          initialParams={{ pickerOptions: times, pickerLables: times, selectedValue: '18:00' }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getAllByRole('radio')).toHaveLength(times.length);
});
