import { useState } from 'react';

import type { SpecialSelector } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Chip } from '@/ui/widgets/Chip';
import { Caption, Chips, Count, Result, Selector, Selectors, Wrapper } from './Filters.styles';

const COLLAPSED_COUNT = 2;

type FiltersProps = {
  /** The chosen filters, the tab's own among them. */
  filters: string[];
  selectors: SpecialSelector[];
  onChange: (removed: string[], added: string[]) => void;
};

/** What the guest may choose under a tab, and below it what is chosen. */
export function Filters({ filters, selectors, onChange }: FiltersProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const chosen = selectors.flatMap(({ options }) => options).filter(({ filterId }) => filters.includes(filterId));

  return (
    <Wrapper>
      <Selectors>
        {selectors.slice(0, isExpanded ? undefined : COLLAPSED_COUNT).map((selector, index) => (
          <Selector key={index}>
            <FilterButton {...selector} filters={filters} onSelectChange={onChange} />
          </Selector>
        ))}
      </Selectors>
      {selectors.length > COLLAPSED_COUNT && (
        <Button type="flat" isFluid onPress={() => setIsExpanded(!isExpanded)}>
          {isExpanded ? '收起' : '顯示更多'}
        </Button>
      )}
      {chosen.length > 0 && (
        <Result testID="special-chosen">
          <Caption>已篩選條件</Caption>
          <Chips>
            {chosen.map(({ filterId, showText }) => (
              <Chip
                key={filterId}
                testID={`special-chip-${filterId}`}
                text={showText}
                onDelete={() => onChange([filterId], [])}
              />
            ))}
          </Chips>
        </Result>
      )}
    </Wrapper>
  );
}

type FilterButtonProps = SpecialSelector & { filters: string[]; onSelectChange: FiltersProps['onChange'] };

function FilterButton({ title, options, filters, onSelectChange }: FilterButtonProps) {
  const selected = options.map(({ filterId }) => filterId).filter((filterId) => filters.includes(filterId));
  return (
    <>
      <Button
        type="outline"
        level="secondary"
        isFluid
        icon={{ name: 'sliders' }}
        onPress={() => navigate(ROUTE_NAME_MAP.SPECIAL_FILTER, { title, options, selected, onSelectChange })}
      >
        {title}
      </Button>
      <Count level="danger" content={selected.length} />
    </>
  );
}
