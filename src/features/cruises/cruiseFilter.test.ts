import {
  findCompanies,
  getCompanySelection,
  joinIds,
  NO_SHIPS,
  readSelection,
  selectCompany,
  selectShip,
} from './cruiseFilter';

const ship = (id: number, name: string) => ({ id, name, count: 1 });
const SUN = { id: 5, name: 'Sun Line', count: 3, cruises: [ship(51, 'Sun One'), ship(52, 'Moon*'), ship(53, 'Star')] };
const SEA = { id: 3, name: 'Sea Cruises', count: 1, cruises: [ship(31, 'Pearl')] };
const COMPANIES = [SUN, SEA];

test.each([
  ['a company alone stands for all its ships', '5,x', null, [5], [51, 52, 53]],
  ['a named ship narrows its company', '5', '52', [5], [52]],
  ['a ship alone brings its company', null, '31', [3], [31]],
  ['ships that are not on offer stay, companies do not', '9', '99', [], [99]],
  ['nothing chosen', '', null, [], []],
])('%s', (_, companyIds, cruiseIds, expectedCompanies, expectedShips) => {
  const selection = readSelection({ companyIds, cruiseIds }, COMPANIES);
  expect(selection).toEqual({ selectedCompanyIds: expectedCompanies, selectedCruiseIds: expectedShips });
});

test('a company without ships is ticked only when it is chosen', () => {
  const empty = { ...SEA, cruises: [] };
  expect(getCompanySelection(NO_SHIPS, empty).isFullySelected).toBe(false);
  expect(getCompanySelection(selectCompany(NO_SHIPS, empty, true), empty).isFullySelected).toBe(true);
});

test('a company is selected as long as one of its ships is', () => {
  let selection = selectShip({ selectedCompanyIds: [], selectedCruiseIds: [99] }, SUN, 51, true);
  expect(getCompanySelection(selection, SUN)).toEqual({ isFullySelected: true, isPartiallySelected: true });
  selection = selectCompany(selection, SUN, true);
  expect(joinIds(selection.selectedCruiseIds)).toBe('99,51,52,53');
  expect(getCompanySelection(selection, SUN)).toEqual({ isFullySelected: true, isPartiallySelected: false });
  for (const { id } of SUN.cruises) selection = selectShip(selection, SUN, id, false);
  expect(selection).toEqual({ selectedCompanyIds: [], selectedCruiseIds: [99] });
  expect(joinIds(selection.selectedCompanyIds)).toBeNull();
});

test.each([
  [
    'blanks find all',
    '  ',
    [
      [5, 3, false],
      [3, 1, false],
    ],
  ],
  ["a company's name brings its ships, folded", ' CRUISES ', [[3, 1, false]]],
  ['a ship is shown alone', 'star', [[5, 1, true]]],
  ['company and ship', 'sun', [[5, 3, true]]],
  ['signs mean themselves', '*', [[5, 1, true]]],
  ['nothing', '(', []],
])('a search for %s', (_, text, expected) => {
  const rows = findCompanies(COMPANIES, text);
  expect(rows.map((row) => [row.company.id, row.displayCruises.length, row.isFoundByShip])).toEqual(expected);
});
