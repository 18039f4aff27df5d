import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';

import type { CardFilterOption } from '@/data/http';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { HorizontalDashedLine } from '@/ui/widgets/HorizontalDashedLine';
import { useItemRow } from '@/ui/widgets/useItemRow';
import { Frame, Group, GroupLabel, LineWrap, Marker, NextButton, Pills, row } from './CardFilter.styles';

/** The pill that leads to dates which the strip does not name, and its group. */
export const OTHER_DATES = 'others';

/** As many packages or tours are listed before a button unfolds the rest. */
export const SHOW_PACKAGE_LIMIT = 5;

type CardFilterProps = {
  filters: CardFilterOption[];
  /** The chosen pill's `filterId`; the empty text chooses none. */
  selected: string;
  onChange: (filterId: string) => void;
  /** Draws `yearFilters`, pills under a label each, in place of `filters`. */
  isShowYearIndex?: boolean;
  yearFilters?: Record<string, CardFilterOption[]>;
  showRightArrow?: boolean;
};

/** One choice out of a row of pills. The chosen one moves to the start of the row. */
export function CardFilter({
  filters,
  selected,
  onChange,
  isShowYearIndex = false,
  yearFilters = {},
  showRightArrow = true,
}: CardFilterProps) {
  // Years come in their order by themselves, words after them.
  const groups = Object.entries(yearFilters);
  const ids = (isShowYearIndex ? groups.flatMap(([, options]) => options) : filters).map(({ filterId }) => filterId);
  const { scrollView, edges, hasNext, showItem, showNext, scrollInputs, measure } = useItemRow(ids);

  const place = ids.indexOf(selected);
  const showSelected = useEffectEvent(() => {
    if (place !== -1 && edges.length > 0) showItem(place);
  });
  const measuredEdges = edges.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new choice is shown, and the old one where pills change.
  useEffect(() => showSelected(), [place, measuredEdges]);

  function choose(filterId: string) {
    showItem(ids.indexOf(filterId));
    onChange(filterId);
  }

  const renderPill = ({ filterId, showText }: CardFilterOption) => (
    <Button
      key={filterId}
      testID={`card-filter-${filterId}`}
      shape="pill"
      type={filterId === selected ? 'solid' : 'outline'}
      aria-selected={filterId === selected}
      onLayout={measure(filterId)}
      onPress={() => choose(filterId)}
    >
      {showText}
    </Button>
  );

  return (
    <Frame $isFlat={!isShowYearIndex}>
      <ScrollView ref={scrollView} {...scrollInputs} contentContainerStyle={row}>
        {isShowYearIndex
          ? groups.map(([label, options]) => (
              <Group key={label}>
                <GroupLabel $isHidden={label === OTHER_DATES}>{label}</GroupLabel>
                <Marker>
                  {label !== OTHER_DATES && (
                    <>
                      <Icon type="solid" name="circle" size={12} color={colors.primary[4]} gapWidth={0} />
                      <LineWrap>
                        <HorizontalDashedLine />
                      </LineWrap>
                    </>
                  )}
                </Marker>
                <Pills>{options.map(renderPill)}</Pills>
              </Group>
            ))
          : filters.map(renderPill)}
      </ScrollView>
      {!!showRightArrow && hasNext && (
        <NextButton testID="card-filter-next" $isFlat={!isShowYearIndex} onPress={showNext}>
          <Icon name="chevron-right" size={24} color={colors.neutral[7]} gapWidth={0} />
        </NextButton>
      )}
    </Frame>
  );
}
