import { clipboard } from './clipboard';
import { recordCall } from './recordCall';
import { tellOfPhone } from './tellOfPhone';

// Many desktop browsers have no share sheet, so the browser always copies.
export const share: typeof import('./share').share = async (content) => {
  recordCall('share', 'share', [content]);
  const isCopied = await clipboard.copy(content.url);
  tellOfPhone(`${isCopied ? 'Copied' : 'A phone shares this'}: ${content.url}`);
  return isCopied ? 'copied' : 'dismissed';
};
