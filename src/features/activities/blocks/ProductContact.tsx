/*
 * Fills the customer service button with the product's id, type, host and country, and passes the
 * caller's remaining button props through. Those are spread last.
 */
import type { ComponentProps } from 'react';

import type { ActivityRecord } from '@/data/http';
import { HUMAN_TOUCH_PAGE_TYPE } from '@/data/rules/customerService';
import { HumanTouchActionButton } from '@/features/product/blocks/HumanTouchActionButton';

type ProductContactProps = Pick<
  ComponentProps<typeof HumanTouchActionButton>,
  'isShiftInView' | 'autoTooltipDelay' | 'cruiseSubProductLine'
> & { product: ActivityRecord };

/** The way from a product's page to customer service. */
export function ProductContact({ product, ...button }: ProductContactProps) {
  // A product without an address or country still gets the button, with `countryId` undefined.
  const { id, type, hostId, address } = product;
  return (
    <HumanTouchActionButton
      pageType={HUMAN_TOUCH_PAGE_TYPE.VIEW}
      hostId={hostId}
      bnbTypeId={type.id}
      bnbTypeName={type.name}
      activityId={id}
      countryId={address?.country?.id}
      {...button}
    />
  );
}
