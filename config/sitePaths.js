// The pages of the web site that Android opens in the app: those for which src/data/links has a rule, and no others.
// The app hands a page without a rule to the system, which would give it back, and it would open nowhere.
// In Android's patterns "." is any character, and ".*" runs up to the first place of the character after it.

const LANGUAGES = ['zh-tw', 'en-us', 'ja-jp', 'ko-kr'];

const EVENTS = [
  'taiwan_family_twminsu',
  'taiwan_villa_twminsu',
  '2018_petminsu',
  'taiwan_frontbeach_twminsu',
  'yilan_twfit',
  'hualien_twfit',
  'tainan_twfit',
  'tw-coupon',
  'taichung_twfit',
];

// These patterns know no digits, so an id is told by its first one.
const withId = (path) => [...'123456789'].map((digit) => `${path}/${digit}.*`);
const exactly = (path) => [path, `${path}/`];

const PAGES = [
  ...['view/.*/.*', 'activity', 'group', 'group/list/region', 'cruise/item'].flatMap(withId),
  ...['cruise', 'thsr', 'more', 'notification/system', 'orders/success'].flatMap(exactly),
  ...EVENTS.map((key) => `event/${key}.html`),
  'sport-activity/item/..*',
  'land-tour/item/..*',
  'bundle/item/..*',
  'special/.*/.*',
  'list/.*/.*/.*',
  'tag/.*/list/.*/.*/.*',
  'property/.*/country/..*',
  'cruise/line/..*',
  'cruise/list/port/.*/route/.*',
  'package/..*',
  'journey/..*',
  'thsr/list/.*',
  'thsr/item/..*',
];

const SITE_PATHS = [...LANGUAGES.flatMap((language) => exactly(`/${language}`)), ...PAGES.map((page) => `/.*/${page}`)];

module.exports = { SITE_PATHS };
