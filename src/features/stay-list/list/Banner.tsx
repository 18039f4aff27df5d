import { ZuRivivere } from '@/core/tracking';
import type { ListPromotion } from '@/data/http';
import { openExternal } from '@/platform/openExternal';
import { Frame, Picture } from './Banner.styles';

type BannerProps = Pick<ListPromotion, 'advertisementCode' | 'content'> & {
  getTracking: () => Record<string, unknown>;
};

export function Banner({ advertisementCode, content: { mobileImage, url }, getTracking }: BannerProps) {
  function open() {
    if (!url) return;
    openExternal(encodeURI(url));
    ZuRivivere.logEvent('List_Click_Promotion_Banner', { ...getTracking(), ad_code: advertisementCode });
  }

  return (
    <Frame testID="promotion-banner" onPress={open}>
      <Picture source={{ uri: mobileImage }} contentFit="cover" />
    </Frame>
  );
}
