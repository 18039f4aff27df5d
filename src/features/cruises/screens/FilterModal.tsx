/*
 * Lets the guest choose companies and ships in a draft that is kept apart from the criteria store.
 * The draft starts from the stored criteria, each checkbox replaces it with a new selection, and
 * confirming writes it back and closes the screen. The search text, the opened companies and the
 * draft are separate states, so hiding a row by searching does not drop what was ticked in it.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { useScreen } from '@/navigation';
import { keepFocus } from '@/platform/keepFocus';
import { Checkbox } from '@/ui/form/Checkbox';
import { Icon } from '@/ui/icons/Icon';
import {
  type Company,
  type CompanyRow,
  findCompanies,
  getCompanySelection,
  joinIds,
  NO_SHIPS,
  readSelection,
  type ShipSelection,
  selectCompany,
  selectShip,
} from '../cruiseFilter';
import { useKnownCruiseFilters } from '../useCruiseFilters';
import {
  ButtonBlock,
  CLEAR_ICON_COLOR,
  ClearButton,
  Container,
  EmptyMessage,
  EmptyMessageDescription,
  EmptyMessageTitle,
  EXPAND_ICON_COLOR,
  ExpandIcon,
  FilterItem,
  FilterItemContent,
  FilterItemWrapper,
  FilterSubItem,
  FilterSubItemWrapper,
  ResetButton,
  ResetText,
  ScrollableContent,
  SEARCH_ICON_COLOR,
  SearchInput,
  SearchInputContainer,
  SearchInputWrapper,
  SubmitButton,
  SubmitText,
  Wrapper,
} from './FilterModal.styles';

/**
 * The same label serves companies and ships: a name of "Aurora" with a count of 3 gives "Aurora
 * (3)".
 */
const withCount = ({ name, count }: { name: string; count: number }) => `${name} (${count})`;

/** Narrows the cruise list to companies and ships. Nothing reaches the list before the guest confirms. */
export function FilterModal() {
  const { t } = useLocale();
  const screen = useScreen();
  const { criteria, setCriteria } = useCruiseCriteriaStore();
  const companies = useKnownCruiseFilters();
  // The initialiser runs on the first render only. Later changes to the stored criteria or the
  // known companies leave the draft as it is, so the guest's ticks are not overwritten.
  const [selection, setSelection] = useState(() => readSelection(criteria, companies));
  const [searchText, setSearchText] = useState('');
  const [expandedCompanies, setExpandedCompanies] = useState<readonly number[]>([]);
  // Worked out anew on each render from the current text, so the rows cannot fall out of step with
  // the search field.
  const rows = findCompanies(companies, searchText);

  // Only adds and never closes. The set drops duplicates: with 4 and 9 open, opening 9 and 2 gives
  // 4, 9, 2. The updater form builds on the latest list even if several calls fall into one
  // render.
  const open = (ids: readonly number[]) => setExpandedCompanies((openIds) => [...new Set([...openIds, ...ids])]);

  // Searches with the new `text` itself, since `searchText` keeps its old value until the next
  // render. Companies found through a ship are opened so that the match can be seen; returning an
  // empty array from `flatMap` skips the others. Companies opened this way stay open when the text
  // changes or is cleared.
  function search(text: string) {
    setSearchText(text);
    open(findCompanies(companies, text).flatMap((row) => (row.isFoundByShip ? row.company.id : [])));
  }

  // Ticking a company also opens it, to show which ships that covers. Unticking leaves it as it
  // was.
  function toggleCompany(company: Company, isSelected: boolean) {
    setSelection(selectCompany(selection, company, isSelected));
    if (isSelected) open([company.id]);
  }

  function toggleCompanyOpen(id: number) {
    if (expandedCompanies.includes(id)) setExpandedCompanies(expandedCompanies.filter((openId) => openId !== id));
    else open([id]);
  }

  // The spread keeps the rest of the criteria, such as the dates, while both id lists are always
  // replaced, so a choice taken back in the draft is also taken back in the store.
  function handleFilterConfirm() {
    setCriteria({
      ...criteria,
      companyIds: joinIds(selection.selectedCompanyIds),
      cruiseIds: joinIds(selection.selectedCruiseIds),
    });
    screen.close();
  }

  // The empty message needs a search text, so a list that is empty for want of companies does not
  // claim that a search failed. The search field comes after the list because later siblings are
  // drawn on top. Reset clears the draft alone: the store keeps its criteria until confirm, and
  // the text and opened companies stay.
  return (
    <Container>
      <Wrapper>
        <ScrollableContent testID="cruise-filter-list">
          {rows.map((row) => (
            <CompanyItem
              key={row.company.id}
              row={row}
              selection={selection}
              isOpen={expandedCompanies.includes(row.company.id)}
              onToggle={(isSelected) => toggleCompany(row.company, isSelected)}
              onToggleOpen={() => toggleCompanyOpen(row.company.id)}
              onToggleCruise={(id, isSelected) => setSelection(selectShip(selection, row.company, id, isSelected))}
            />
          ))}
          {rows.length === 0 && searchText !== '' && (
            <EmptyMessage testID="cruise-filter-empty">
              <EmptyMessageTitle>{t('cruise_list_filter_no_result_title')}</EmptyMessageTitle>
              <EmptyMessageDescription>{t('cruise_list_filter_no_result_description')}</EmptyMessageDescription>
            </EmptyMessage>
          )}
        </ScrollableContent>
        <SearchInputWrapper>
          <SearchInputContainer>
            <Icon name="search" size={20} color={SEARCH_ICON_COLOR} />
            <SearchInput
              testID="cruise-filter-search"
              value={searchText}
              placeholder={t('cruise_list_filter_search_cruise')}
              onChangeText={search}
            />
            {searchText !== '' && (
              <ClearButton
                {...keepFocus}
                testID="cruise-filter-clear-btn"
                aria-label={t('common_delete')}
                onPress={() => search('')}
              >
                <Icon name="times-circle" size={20} color={CLEAR_ICON_COLOR} gapWidth={0} />
              </ClearButton>
            )}
          </SearchInputContainer>
        </SearchInputWrapper>
      </Wrapper>
      <ButtonBlock>
        <ResetButton testID="cruise-filter-reset-btn" onPress={() => setSelection(NO_SHIPS)}>
          <ResetText>{t('cruise_list_filter_reset')}</ResetText>
        </ResetButton>
        <SubmitButton testID="cruise-filter-confirm-btn" onPress={handleFilterConfirm}>
          <SubmitText>{t('cruise_list_filter_confirm')}</SubmitText>
        </SubmitButton>
      </ButtonBlock>
    </Container>
  );
}

type CompanyItemProps = {
  row: CompanyRow;
  /**
   * The whole draft, not just this company's share of it.
   */
  selection: ShipSelection;
  isOpen: boolean;
  onToggle: (isSelected: boolean) => void;
  onToggleOpen: () => void;
  onToggleCruise: (id: number, isSelected: boolean) => void;
};

/**
 * Keeps no selection or open state of its own; both come from the modal and changes go back
 * through the callbacks. That is why ticks outlast a row that is closed or filtered out by the
 * search.
 */
function CompanyItem({ row, selection, isOpen, onToggle, onToggleOpen, onToggleCruise }: CompanyItemProps) {
  const { t } = useLocale();
  const { company, displayCruises } = row;
  // Judged by the company itself and not by `displayCruises`, the ships drawn in this row.
  const { isFullySelected, isPartiallySelected } = getCompanySelection(selection, company);
  // The ships are mounted only while the company is open, so long fleets cost nothing when closed.
  return (
    <FilterItem>
      <FilterItemWrapper>
        <FilterItemContent>
          <Checkbox
            testID={`cruise-company-${company.id}`}
            title={withCount(company)}
            defaultValue={isFullySelected}
            isIndeterminate={isPartiallySelected}
            onChange={onToggle}
          />
        </FilterItemContent>
        <ExpandIcon
          testID={`cruise-company-open-${company.id}`}
          aria-label={t(isOpen ? 'action_collapse' : 'action_view_more')}
          onPress={onToggleOpen}
        >
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={EXPAND_ICON_COLOR} gapWidth={0} />
        </ExpandIcon>
      </FilterItemWrapper>
      {!!isOpen && (
        <FilterSubItemWrapper>
          {displayCruises.map((ship) => (
            <FilterSubItem key={ship.id}>
              <Checkbox
                testID={`cruise-ship-${ship.id}`}
                title={withCount(ship)}
                defaultValue={selection.selectedCruiseIds.includes(ship.id)}
                onChange={(isSelected) => onToggleCruise(ship.id, isSelected)}
              />
            </FilterSubItem>
          ))}
        </FilterSubItemWrapper>
      )}
    </FilterItem>
  );
}
