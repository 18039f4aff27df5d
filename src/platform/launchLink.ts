import { Linking } from 'react-native';

/** The link that launched the app, or null. */
export async function getInitialLink(): Promise<string | null> {
  return (await Linking.getInitialURL().catch(() => null)) ?? null;
}

/** Links that arrive while the app runs. */
export function addLinkListener(handler: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
  return () => subscription.remove();
}
