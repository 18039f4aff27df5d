import { envConfig } from '@/core/config';
import { canOpenExternal, openExternal } from '@/platform/openExternal';

type CollectedOrder = { orderId: string | number; token: string; locale?: string; isFromHeader?: boolean };

/** The form for the travellers' papers is a page of the web site and opens in the phone's own browser. */
export async function openInfoCollection({ orderId, token, locale = '', isFromHeader }: CollectedOrder) {
  const page = `${envConfig.WEB_DOMAIN}${locale}/orders/${orderId}/info-collection/edit/?token=${token}`;
  const url = isFromHeader ? `${page}&isFrom=app` : page;
  if (await canOpenExternal(url)) await openExternal(url);
}
