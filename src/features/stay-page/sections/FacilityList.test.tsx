import { render, screen } from '@testing-library/react-native';

import { OvLocale } from '@/core/locale';
import type { Facility, FacilityGroup } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { FacilityList } from './FacilityList';

const facility = (name: string, fields: Partial<Facility> = {}) => ({ id: name, name, owned: true, ...fields });
const SAFETY = 6;

const group = (facilityType: number, ...bnbFacilities: object[]) =>
  ({ facilityType, type: String(facilityType), typeName: `group ${facilityType}`, bnbFacilities }) as FacilityGroup;

beforeAll(() => OvLocale.init({ locale: 'en-us' }));

test.each([
  ['paid', { shouldPay: true, isPaid: true }, 'Breakfast(Paid)'],
  ['free', { shouldPay: true }, 'Breakfast(Free)'],
  ['of unknown price', {}, 'Breakfast'],
  ['missing', { shouldPay: true, isPaid: true, owned: false }, 'Breakfast'],
])('a breakfast that is %s', async (_, fields, text) => {
  await render(<FacilityList facilities={[group(1, facility('breakfast', fields))]} />);
  expect(screen.getByText(text, { includeHiddenElements: true })).toBeTruthy();
});

test.each([
  ['the partner', PARTNER_NAME_HASH.Halcyra, ['Alarm']],
  ['anyone else', undefined, ['Alarm', 'Sprinkler']],
])('the safety facilities of a stay of %s', async (_, partnerNameHash, expected) => {
  const safety = group(SAFETY, facility('Alarm'), facility('Sprinkler', { owned: false }));
  await render(<FacilityList partnerNameHash={partnerNameHash} facilities={[safety]} />);
  const names = screen.queryAllByText(/Alarm|Sprinkler/, { includeHiddenElements: true });
  expect(names.map(({ props }) => props.children)).toEqual(expected);
  // The line through it can't be heard.
  expect(screen.queryByText('Sprinkler')).toBeNull();
});
