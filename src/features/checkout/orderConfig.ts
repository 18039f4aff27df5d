import {
  generateOrderBody,
  generateOrderPreviewBody,
  generatePackageModeOrderPreviewBody,
  generatePackageModeSubOrderPreviewBody,
  generateSubOrderBody,
  generateSubOrderPreviewBody,
} from '@/data/builders/orderBodies';
import { api } from '@/data/http';

export const NORMAL_ORDER_KEY = 'order';
export const PACKAGE_MODE_KEY = 'packageModeOrder';
export const SUB_ORDER_KEY = 'subOrder';
export const PACKAGE_MODE_SUB_ORDER_KEY = 'packageModeSubOrder';

const order = {
  refetchKey: 'OrderPreview' as const,
  fetchPreview: api.order.fetchOrderPreview,
  createOrder: api.order.createOrder,
  generateBody: generateOrderBody,
};

/** An order that is added to another one. */
const subOrder = {
  refetchKey: 'SubOrderPreview' as const,
  fetchPreview: api.order.fetchSubOrderPreview,
  createOrder: api.order.createUpsellingOrder,
  generateBody: generateSubOrderBody,
};

/** How each kind of order is priced and made. */
export const orderConfig = {
  [NORMAL_ORDER_KEY]: { ...order, generatePreviewBody: generateOrderPreviewBody },
  [PACKAGE_MODE_KEY]: { ...order, generatePreviewBody: generatePackageModeOrderPreviewBody },
  [SUB_ORDER_KEY]: { ...subOrder, generatePreviewBody: generateSubOrderPreviewBody },
  [PACKAGE_MODE_SUB_ORDER_KEY]: { ...subOrder, generatePreviewBody: generatePackageModeSubOrderPreviewBody },
};

export function getOrderConfigKey({
  isPackageMode,
  isSubProduct,
}: {
  isPackageMode?: boolean;
  isSubProduct?: boolean;
}) {
  if (isPackageMode) return isSubProduct ? PACKAGE_MODE_SUB_ORDER_KEY : PACKAGE_MODE_KEY;
  return isSubProduct ? SUB_ORDER_KEY : NORMAL_ORDER_KEY;
}
