import { Text } from 'react-native';

/** What the toolkit itself costs: the measure that the app's start is held against. */
export function App() {
  return <Text testID="empty-app">Orvane</Text>;
}
