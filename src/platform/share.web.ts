import { clipboard } from './clipboard';
import { recordCall } from './recordCall';

// Many desktop browsers have no share sheet, so the browser always copies.
export const share: typeof import('./share').share = async (content) => {
  recordCall('share', 'share', [content]);
  return (await clipboard.copy(content.url)) ? 'copied' : 'dismissed';
};
