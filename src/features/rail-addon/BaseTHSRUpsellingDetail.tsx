/*
 * Lays out a scrolling sheet about a rail add-on: the summary block first, then the caller's own
 * content, and the refund policy last. Pressing through to the product hands the whole bnb record
 * to openProperty.
 */
import type { ReactNode } from 'react';

import { Page, Scroller } from '@/features/orders/blocks/addOnOrder.styles';
import { THSRUpsellingBlock } from '@/features/orders/blocks/THSRUpsellingBlock';
import { THSRUpsellingRefundPolicy } from '@/features/pricing/blocks/THSRUpsellingRefundPolicy';
import { openProperty } from './openProperty';

type BaseTHSRUpsellingDetailProps = {
  bnb: { id?: number; name?: string; isActivity?: boolean; isGroup?: boolean };
  passengerCount?: number;
  ticketCount?: number;
  children: ReactNode;
};

/** What both sheets about an add-on have in common. */
export function BaseTHSRUpsellingDetail({ bnb, children, ...counts }: BaseTHSRUpsellingDetailProps) {
  // `counts` is whatever remains after bnb and children, now the two counts; a prop added to the
  // type would reach the summary block too.
  return (
    <Page testID="thsr-upselling-detail">
      <Scroller>
        <THSRUpsellingBlock {...counts} bnbName={bnb.name ?? ''} navToViewPage={() => openProperty(bnb)} />
        {children}
        <THSRUpsellingRefundPolicy />
      </Scroller>
    </Page>
  );
}
