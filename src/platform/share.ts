import { Platform, Share } from 'react-native';

export interface ShareContent {
  message?: string;
  url: string;
}

/** Offers an address to the traveller's other apps. Never fails: closing the sheet is no error. */
export async function share({ message, url }: ShareContent): Promise<'shared' | 'dismissed' | 'copied'> {
  // Android's sheet takes texts only, so the address rides in the message.
  const content = Platform.OS === 'ios' ? { message, url } : { message: message ? `${message} ${url}` : url };
  try {
    const result = await Share.share(content as { message: string });
    return result.action === Share.dismissedAction ? 'dismissed' : 'shared';
  } catch {
    return 'dismissed';
  }
}
