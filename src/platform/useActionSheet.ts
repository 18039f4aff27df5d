export { useActionSheet } from '@expo/react-native-action-sheet';
