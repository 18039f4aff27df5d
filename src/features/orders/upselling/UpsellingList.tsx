import { Fragment } from 'react';

import { Separator } from '@/ui/widgets/Separator';
import type { FlatOffer } from '../blocks/upsellingOffers';
import { UpsellingItem } from './UpsellingItem';
import type { OfferingOrder } from './useOpenOffer';

export function UpsellingList({
  availableUpsellings = [],
  ...order
}: OfferingOrder & { availableUpsellings?: FlatOffer[] }) {
  return availableUpsellings.map((item, index) => (
    <Fragment key={item.id}>
      {index > 0 && <Separator margin="0" />}
      <UpsellingItem item={item} {...order} />
    </Fragment>
  ));
}
