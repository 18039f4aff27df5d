/*
 * Lists the names of a plan's paid items and turns those with something more to show into links to
 * their own page. It also adds that page's params to the app's route types, so the `navigate` call
 * here is type-checked.
 */
import type { BnbPaidItem, BnbRoom, RoomReply } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { colors } from '@/ui/tokens';
import { TouchableText } from '@/ui/widgets/TouchableText';
import { Label, LINK_STYLE, Lines } from '../plan/planCard.styles';

/**
 * Merges one entry into the existing interface, leaving the other routes as they are.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PaidItem: {
      paidItem: BnbPaidItem;
      bnbId?: number;
      /**
       * Either shape of room will do, as the list itself reads only `bnbId` from it and passes the
       * rest on.
       */
      room?: BnbRoom | RoomReply;
      modal?: boolean;
    };
  }
}

type PaidItemsProps = {
  room: BnbRoom | RoomReply;
  paidItems: BnbPaidItem[];
  /** On a package card nothing can be pressed, and each name takes one line. */
  fromPackageView?: boolean;
};

/**
 * Decides whether a press would lead to anything. An item with no texts and an empty `lg` list of
 * images has no details and stays a plain label; one large image is enough to make it a link.
 */
const hasDetails = ({ description, descriptionList, images }: BnbPaidItem) =>
  !!description || !!descriptionList || !!images?.lg?.length;

/** The extras and fees of a plan. */
export function PaidItems({ room, paidItems, fromPackageView = false }: PaidItemsProps) {
  return (
    <Lines>
      {paidItems.map((paidItem) =>
        !fromPackageView && hasDetails(paidItem) ? (
          <TouchableText
            key={paidItem.id}
            style={LINK_STYLE}
            color={colors.neutral[7]}
            onPress={() => navigate(ROUTE_NAME_MAP.PAID_ITEM, { bnbId: room.bnbId, room, paidItem, modal: true })}
          >
            {paidItem.name}
          </TouchableText>
        ) : (
          <Label key={paidItem.id} numberOfLines={fromPackageView ? 1 : undefined}>
            {paidItem.name}
          </Label>
        ),
      )}
    </Lines>
  );
}
