import { BackHandler } from 'react-native';

/**
 * Listens to the phone's back key. The last listener added is asked first; one that returns true has taken the
 * press. If none does, the app is left.
 */
export function addBackKeyListener(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
