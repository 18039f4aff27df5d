import { BNB_TYPE } from '@/core/utils';

/** The customer-service desk, as it is dialled within the country. */
export const CONTACT_TEL_NUMBER = '02-0000-0000';

/** Which desk answers, by product type. */
export const CONTACT_TEL_EXT: Record<number, string> = {
  [BNB_TYPE.GROUP]: '8',
  [BNB_TYPE.CRUISE]: '6',
  [BNB_TYPE.CRUISE_PACKAGE]: '6',
  [BNB_TYPE.SPORT_ACTIVITIES]: '7',
  [BNB_TYPE.SKI]: '7',
};

// The comma makes the phone wait until the call is answered.
const withExtension = Object.fromEntries(
  Object.entries(CONTACT_TEL_EXT).map(([type, extension]) => [type, `${CONTACT_TEL_NUMBER},${extension}`]),
);

/** What to dial, by product type, and for all the others. */
export const CONTACT_TEL_DATA: Record<string | number, string> = {
  ...withExtension,
  [BNB_TYPE.SPORT_ACTIVITIES_PACKAGE]: CONTACT_TEL_NUMBER,
  [BNB_TYPE.LAND_TOUR]: CONTACT_TEL_NUMBER,
  OTHER: CONTACT_TEL_NUMBER,
};

export const LINE_ACCOUNT_ID = '@orvane';

/** The page with all ways into the agency's LINE groups. */
export const LINE_COMMUNITY_LINK = 'https://links.orvane.test/cruise';
