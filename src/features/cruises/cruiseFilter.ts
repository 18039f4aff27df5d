import type { CruiseSearchResult } from '@/data/http';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';

export type Company = CruiseSearchResult['filters']['companies'][number];
type Ship = Company['cruises'][number];

/** A company is in it exactly when one of its ships is. */
export interface ShipSelection {
  selectedCompanyIds: readonly number[];
  selectedCruiseIds: readonly number[];
}

export const NO_SHIPS: ShipSelection = { selectedCompanyIds: [], selectedCruiseIds: [] };

export function parseIdList(text: string | null | undefined): number[] {
  return (text ?? '')
    .split(',')
    .map((piece) => Number.parseInt(piece, 10))
    .filter((id) => !Number.isNaN(id));
}

export const joinIds = (ids: readonly number[]): string | null => ids.join(',') || null;

const idsOf = (records: readonly { id: number }[]) => records.map(({ id }) => id);
const union = (first: readonly number[], second: readonly number[]) => [...new Set([...first, ...second])];
const without = (ids: readonly number[], gone: readonly number[]) => ids.filter((id) => !gone.includes(id));

/** What a search is narrowed to. A company that is named without any of its ships stands for all of them. */
export function readSelection(
  criteria: Pick<CruiseCriteria, 'companyIds' | 'cruiseIds'>,
  companies: readonly Company[],
): ShipSelection {
  const companyIds = parseIdList(criteria.companyIds);
  const cruiseIds = parseIdList(criteria.cruiseIds);
  const hasNamedShip = ({ cruises }: Company) => cruises.some(({ id }) => cruiseIds.includes(id));
  const whole = companies.filter((company) => companyIds.includes(company.id) && !hasNamedShip(company));
  return {
    selectedCompanyIds: idsOf([...companies.filter(hasNamedShip), ...whole]),
    selectedCruiseIds: union(cruiseIds, idsOf(whole.flatMap(({ cruises }) => cruises))),
  };
}

export function selectCompany(
  { selectedCompanyIds, selectedCruiseIds }: ShipSelection,
  company: Company,
  isSelected: boolean,
) {
  const change = isSelected ? union : without;
  return {
    selectedCompanyIds: change(selectedCompanyIds, [company.id]),
    selectedCruiseIds: change(selectedCruiseIds, idsOf(company.cruises)),
  };
}

export function selectShip(
  { selectedCompanyIds, selectedCruiseIds }: ShipSelection,
  company: Company,
  id: number,
  isSelected: boolean,
) {
  if (isSelected)
    return {
      selectedCompanyIds: union(selectedCompanyIds, [company.id]),
      selectedCruiseIds: union(selectedCruiseIds, [id]),
    };
  const left = without(selectedCruiseIds, [id]);
  const hasShipLeft = company.cruises.some((ship) => left.includes(ship.id));
  return {
    selectedCompanyIds: hasShipLeft ? selectedCompanyIds : without(selectedCompanyIds, [company.id]),
    selectedCruiseIds: left,
  };
}

/** How a company's box is ticked. */
export function getCompanySelection(
  { selectedCompanyIds, selectedCruiseIds }: ShipSelection,
  { id, cruises }: Company,
) {
  const count = cruises.filter((ship) => selectedCruiseIds.includes(ship.id)).length;
  return {
    isFullySelected: selectedCompanyIds.includes(id) || (count > 0 && count === cruises.length),
    isPartiallySelected: count > 0 && count < cruises.length,
  };
}

export interface CompanyRow {
  company: Company;
  displayCruises: readonly Ship[];
  /** The search has found ships of it, which should be seen. */
  isFoundByShip: boolean;
}

/** The companies that a text finds, by their own name or that of a ship. */
export function findCompanies(companies: readonly Company[], searchText: string): CompanyRow[] {
  const text = searchText.trim().toLowerCase();
  const matches = ({ name }: { name: string }) => name.toLowerCase().includes(text);
  if (!text) return companies.map((company) => ({ company, displayCruises: company.cruises, isFoundByShip: false }));
  return companies.flatMap((company) => {
    const found = company.cruises.filter(matches);
    if (matches(company)) return { company, displayCruises: company.cruises, isFoundByShip: found.length > 0 };
    if (found.length === 0) return [];
    return { company, displayCruises: found, isFoundByShip: found.length < company.cruises.length };
  });
}
