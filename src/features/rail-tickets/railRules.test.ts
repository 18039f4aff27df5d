/*
 * Tests the rules behind the rail forms without rendering or requests: which stations and times
 * are offered, when a form is complete, how a trip is sent, and how travellers are mapped and
 * compared. `noTrain` and `open` are built from `trip` by emptying more and more fields, so a
 * change to `trip` reaches several tests.
 */
import { createTripPayload } from './blocks/createTripPayload';
import { hasValidationErrors, mapCustomerInfoPayload, mapPassengerFieldValues } from './blocks/passengerValues';
import {
  preCheckFormOverBookableDaySchema,
  preCheckFormSchema,
  trainParamsSchema,
  upsellingPreCheckInboundSchema,
  upsellingPreCheckOutboundSchema,
} from './blocks/preCheckSchemas';
import { genTimeArray, getStations } from './blocks/useDropdownOptions';
import { isAlreadySaved, isUnchanged } from './savedTraveller';

// For station 2 the ids 1, 2 and 3 are left out: itself and its neighbours. For 7 only itself is.
// An allow list narrows the choice further but does not lift these rules, so allowing only 2
// opposite 2 leaves nothing.
test.each([
  ['Taipei, whose neighbours no trip ends at', '2', undefined, '4 5 6 7 8 9 10 11 12'],
  ['Taichung', '7', undefined, '1 2 3 4 5 6 8 9 10 11 12'],
  ['Taipei, when only Taipei is allowed', '2', ['2'], ''],
  ['Zuoying, when only Taichung is allowed', '12', ['7'], '7'],
])('the stations opposite %s', (_, otherEnd, allowed, expected) => {
  // Joining the ids into one text makes their order count as well.
  expect(
    getStations(otherEnd, allowed)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(expected);
});

// Both ends are included: 23 - 5 + 1 = 19 times.
test('departures are offered from 05:00 to 23:00', () => {
  const times = genTimeArray();
  expect([times.length, times[0], times.at(-1)]).toEqual([19, '05:00', '23:00']);
});

const trip = {
  departureStation: '12',
  destinationStation: '2',
  departureDate: '2031-05-01',
  departureStartTime: '08:00',
  trainClass: 'Y' as const,
  trainNo: '117',
  departureTime: '08:46',
  arrivalTime: '10:46',
};
const noTrain = { ...trip, departureStartTime: '', trainNo: '', departureTime: '', arrivalTime: '' };
/**
 * Even a trip that is not bought keeps its `trainClass`, which no schema lets be empty.
 */
const open = { ...noTrain, departureStation: '', destinationStation: '', departureDate: '' };

test.each([
  ['both trips', preCheckFormSchema, trip, trip, []],
  ['a trip without a train', preCheckFormSchema, trip, noTrain, ['departureStartTime', 'trainNo']],
  ['trips too far ahead for trains', preCheckFormOverBookableDaySchema, noTrain, noTrain, []],
  ['the way back alone', upsellingPreCheckInboundSchema, open, trip, []],
  ['the way there alone', upsellingPreCheckOutboundSchema, trip, open, []],
  ['the wrong way alone', upsellingPreCheckOutboundSchema, open, trip, ['departureStation']],
])('what is missing for %s', (_, schema, outboundTrip, inboundTrip, missing) => {
  const { error } = schema.safeParse({ outboundTrip, inboundTrip });
  // An issue's path is like ["inboundTrip", "trainNo"], so index 1 is the field. `arrayContaining`
  // tolerates further issues: in the last row the day, the time and the train are missing besides
  // the station.
  expect(error?.issues.map(({ path }) => path[1]) ?? []).toEqual(expect.arrayContaining(missing));
  // An empty `arrayContaining` matches every list, so it is this line that makes the rows with
  // nothing missing prove success.
  expect(error === undefined).toBe(missing.length === 0);
});

test('trains are asked for once there is a ticket and a time', () => {
  const params = { ...trip, passenger: 1, token: 'T' };
  // Each case spoils a single field of a complete request, so a false result can be traced to that
  // field.
  const isReady = (change: object) => trainParamsSchema.safeParse({ ...params, ...change }).success;
  expect([{}, { passenger: 0 }, { departureStartTime: '' }, { token: '' }].map(isReady)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('a trip travels with numbers for its stations and with its tickets', () => {
  const tickets = { adult: 2, child: 0, senior: 0, disabled: 0 };
  const { departureStartTime: _, ...kept } = trip;
  // The numbers come after `kept` and replace its texts "12" and "2". A `departureStartTime` left
  // in the payload would fail the comparison.
  expect(createTripPayload(trip, tickets, ['departureStartTime'])).toEqual({
    ...kept,
    departureStation: 12,
    destinationStation: 2,
    ...tickets,
  });
});

const mei = {
  id: 7,
  firstName: 'Mei',
  lastName: 'Lin',
  firstNameCh: '美',
  lastNameCh: '林',
  gender: '0',
  birthDate: '1990/02/03',
  countryCode: 'TW',
  nationalIdNumber: 'A123456789',
};

test('a saved traveller becomes a passenger and back', () => {
  const passenger = mapPassengerFieldValues(mei);
  expect(passenger).toMatchObject({ firstName: '美', firstNameEn: 'Mei', birthDate: '1990-02-03', passportId: '' });
  // The date passes through both formats: 1990/02/03 becomes 1990-02-03 in the form and has to
  // come back with slashes to count as unchanged.
  expect(isUnchanged(mapCustomerInfoPayload(passenger), mei)).toBe(true);
  expect(isUnchanged(mapCustomerInfoPayload({ ...passenger, birthDate: '1990-02-04' }), mei)).toBe(false);
  // A date that cannot be parsed becomes the empty text, not "Invalid date".
  expect(mapPassengerFieldValues({ birthDate: 'unknown' })).toMatchObject({ birthDate: '', countryIsoCode: 'TW' });
});

test('a traveller with the id or passport of another one is saved already', () => {
  const others = [mei, { id: 8, passportNumber: 'P1' }, { id: 9, passportNumber: '', nationalIdNumber: '' }];
  expect(isAlreadySaved({ nationalIdNumber: 'A123456789' }, others, undefined)).toBe(true);
  // With 7 as the last argument the record of that id is left out of the comparison, so a
  // traveller does not clash with itself. Passport P1 on the next line belongs to id 8 and still
  // does.
  expect(isAlreadySaved({ nationalIdNumber: 'A123456789' }, others, 7)).toBe(false);
  expect(isAlreadySaved({ nationalIdNumber: '', passportNumber: 'P1' }, others, 7)).toBe(true);
  // The record with id 9 has two empty numbers; empty texts must not count as equal documents.
  expect(isAlreadySaved({ nationalIdNumber: '', passportNumber: '' }, others, undefined)).toBe(false);
});

test('errors of a passenger are told from those of the others', () => {
  // "thsrPassengers.10" also begins with "thsrPassengers.1"; the dot that `hasValidationErrors`
  // puts after the prefix keeps them apart. Once `birthDate` is skipped, only the error of
  // passenger 10 is left, so the second result is false.
  const errors = { 'thsrPassengers.1.birthDate': 'x', 'thsrPassengers.10.lastName': 'x' };
  expect(hasValidationErrors(errors, 'thsrPassengers.1')).toBe(true);
  expect(hasValidationErrors(errors, 'thsrPassengers.1', ['birthDate', 'gender'])).toBe(false);
  expect(hasValidationErrors(undefined, 'thsrPassengers.1')).toBe(false);
});
