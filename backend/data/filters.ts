interface Item {
  id: string;
  code: string | number;
  description?: string;
}

/** The groups of the advanced filters. An item's label is the app's text "list.filter.checkbox.{id}". */
export const FILTER_GROUPS: readonly { id: string; items: readonly Item[] }[] = [
  {
    id: 'common',
    items: [
      { id: 'instant_booking', code: 'instantBooking', description: 'list.filter.description.instant_booking' },
      { id: 'free_cancel', code: 'freeCancel' },
    ],
  },
  {
    id: 'popular',
    items: [
      { id: 'rating_more_than_4', code: 'wellReview' },
      { id: 'less_then_10min_walk_to_station', code: 'lessThen10minWalkToStation' },
      { id: 'breakfast_included', code: 'breakfastIncluded' },
    ],
  },
  { id: 'special_events', items: [{ id: 'long_stay', code: 'long-stay' }] },
  {
    id: 'room_offers',
    items: [
      { id: 'with_breakfast', code: 'breakfast' },
      { id: 'with_dinner', code: 'dinner' },
    ],
  },
  {
    id: 'property_type',
    items: [
      { id: 'bnb', code: 1 },
      { id: 'hotel', code: 2 },
      { id: 'economy_hotel', code: 3 },
      { id: 'villa', code: 4 },
      { id: 'hostel', code: 5 },
      { id: 'service_apartment', code: 6 },
      { id: 'campground', code: 8 },
    ],
  },
  {
    id: 'room_type',
    items: [
      { id: 'double_room', code: '2,5' },
      { id: 'quad_room', code: 9 },
      { id: 'dormitory', code: '14,19,20' },
      { id: 'whole_floor', code: 21 },
      { id: 'whole_building', code: 1 },
    ],
  },
  {
    id: 'bed_type',
    items: [
      { id: 'double_bed', code: 'double-bed' },
      { id: 'single_bed', code: 'single-bed' },
      { id: 'bunk_bed', code: 'bunk-bed' },
    ],
  },
  {
    id: 'facility_service',
    items: [
      { id: 'wifi', code: 'wifi' },
      { id: 'parking', code: 'parking' },
    ],
  },
  {
    id: 'room_amenities',
    items: [
      { id: 'air_conditioning', code: 'air-conditioning' },
      { id: 'washing_machine', code: 'washing-machine' },
    ],
  },
  { id: 'parenting_facilities', items: [{ id: 'cot', code: 'cot' }] },
  { id: 'pets_friendly', items: [{ id: 'pets_allowed', code: 'pets' }] },
  { id: 'camping', items: [{ id: 'tent', code: 'tent' }] },
  { id: 'recreation_facility', items: [{ id: 'hot_spring', code: 'hot-spring' }] },
  { id: 'transportation_facility', items: [{ id: 'airport_shuttle', code: 'airport-shuttle' }] },
  {
    id: 'checkin_info',
    items: [
      { id: 'self_check_in', code: 0 },
      { id: 'front_desk', code: 1 },
    ],
  },
];

/** The ends and the step of the price slider, for one night. */
export const PRICE_RANGE = { minPrice: 0, maxPrice: 15000, step: 150 };
