/** Read anew when an order is made, paid or cancelled. */
export const ORDER_QUERIES = ['OrderList', 'OrderCount', 'OrderDetail', 'MemberUpselling', 'ReviewList'] as const;

/** Read anew when a product could not be booked, or a notification may tell of a lower price. */
export const OFFER_QUERIES = [
  // These two records name the product's own coupon.
  'getBnb',
  'getCruise',
  'getBnbRooms',
  'getBnbRoomSchedule',
  'getActivityPackages',
  'getPackages',
  'packageModules',
  'getGroupTours',
  'getCruiseRooms',
  'BookableDates',
  'ActivitySchedule',
] as const;

/** All others: neither of the two has them read anew. */
type OtherQuery =
  | 'Bnb'
  | 'bnbComments'
  | 'BnbList'
  | 'BnbRegions'
  | 'BnbRoom'
  | 'CancelPreview'
  | 'checkCustomerFields'
  | 'Countries'
  | 'Coupon'
  | 'CruiseBrand'
  | 'CruiseIndex'
  | 'CruiseList'
  | 'CruiseListFilters'
  | 'CustomerInfoList'
  | 'Destinations'
  | 'FavoriteDetailList'
  | 'FavoriteList'
  | 'fetchNotificationList'
  | 'fetchNotificationStatus'
  | 'getActivity'
  | 'getBnbIsFavorite'
  | 'getBnbType'
  | 'getCruiseRegions'
  | 'getGroup'
  | 'getLodgingVoucher'
  | 'getRegions'
  | 'group-package-ids'
  | 'GroupList'
  | 'IndexIconPicture'
  | 'IndexIcons'
  | 'journey'
  | 'modal-tours'
  | 'OrderPreview'
  | 'OrderUpselling'
  | 'package-bookable-dates'
  | 'postOrderTHSRPreCheck'
  | 'postOrderTHSRTrain'
  | 'PromotionConfig'
  | 'PromotionList'
  | 'SubOrderPreview'
  | 'SubOrderTHSRPreCheck'
  | 'THSRBnbList'
  | 'THSRPromotionConfig';

type QueryName = (typeof ORDER_QUERIES)[number] | (typeof OFFER_QUERIES)[number] | OtherQuery;

declare module '@tanstack/react-query' {
  interface Register {
    queryKey: readonly [QueryName, ...unknown[]];
  }
}
