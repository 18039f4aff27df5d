/*
 * Renders up to three kinds of section about the travellers of an order: the list of travellers,
 * the details they were checked for, and content blocks supplied with the product. Each has its
 * own condition, so any of them can be absent without affecting the others. The fold settings are
 * exported because the rail passengers use them as well.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderDetail } from '@/data/http';
import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { ReadMore } from '@/ui/widgets/ReadMore';
import { Heading, WhiteSection } from '../screens/OrderDetail.styles';
import { MemberOrderCheckCustomerInfo } from './MemberOrderCheckCustomerInfo';
import { MemberOrderConsumerInfo } from './MemberOrderConsumerInfo';

/** How a list of travellers folds, on a train as on a tour. */
export const TRAVELLERS_FOLD = {
  maxHeight: 180,
  isDynamic: true,
  isSmallSizeButtonText: true,
  clickEventName: 'activity_consumer_info_view_more',
  showEventName: 'show_activity_consumer_info_view_more',
} as const;

/** Who travels on an order, what they told, and what the product tells them. */
export function TravellerSections({ order }: { order: MemberOrderDetail }) {
  // Follows the window, so the HTML blocks get a new content width when the phone is rotated.
  const { width } = useWindowDimensions();
  // Mirrors the fold of the traveller list. ReadMore reports through onButtonPress, and the list
  // shows its title button only while it is folded.
  const [isExpanded, setIsExpanded] = useState(false);
  // The default covers a missing list, so reading its length below can't fail; a null would not be
  // replaced.
  const { bnb, consumers = [], checkCustomer, dynamicContents } = order;
  // The product's own isActivity is passed along with the type, so both can count towards the
  // flags.
  const { isActivity, isCheckCustomer } = getBnbTypeFlags(bnb.bnbType, bnb.isActivity);

  // Content blocks are keyed by index, which suits a list that is shown in the order it arrives
  // and not rearranged.
  return (
    <>
      {!!isActivity && consumers.length > 0 && (
        <WhiteSection>
          <ReadMore {...TRAVELLERS_FOLD} defaultExpanded={isExpanded} onButtonPress={setIsExpanded}>
            <MemberOrderConsumerInfo
              isNeedInfoCollection={bnb.isNeedInfoCollection}
              consumers={consumers}
              infoCollection={order.infoCollection}
              roomName={bnb.isPackageMode ? order.package?.name : order.room.name}
              orderId={order.orderId}
              orderStatus={order.orderStatus}
              isShowTitleButton={!isExpanded}
            />
          </ReadMore>
        </WhiteSection>
      )}
      {!!isCheckCustomer && !!checkCustomer && (
        <WhiteSection>
          <MemberOrderCheckCustomerInfo checkCustomer={checkCustomer} />
        </WhiteSection>
      )}
      {dynamicContents?.map(({ title, content }, index) => (
        <WhiteSection key={index}>
          <ReadMore
            maxHeight={225}
            isDynamic
            isSmallSizeButtonText
            isCancelBlankPaddingBottom
            clickEventName="dynamic_content_view_more"
            showEventName="show_dynamic_content_view_more"
          >
            <Heading>{title}</Heading>
            <HTMLRenderer contentWidth={width} source={{ html: content }} />
          </ReadMore>
        </WhiteSection>
      ))}
    </>
  );
}
