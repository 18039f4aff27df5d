import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';

import type { SpecialTab } from '@/data/http';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { useItemRow } from '@/ui/widgets/useItemRow';
import { Bar, NextButton, Tab, TabText } from './Nav.styles';

type NavProps = {
  options: SpecialTab[];
  /** The main filter of the chosen tab. */
  selected: string;
  onChange: (filterId: string) => void;
};

export function Nav({ options, selected, onChange }: NavProps) {
  const tabs = options.map(({ mainFilter }) => mainFilter);
  const ids = tabs.map(({ filterId }) => filterId);
  const { scrollView, hasNext, showItem, showNext, scrollInputs, measure } = useItemRow(ids);

  const showSelected = useEffectEvent(() => showItem(ids.indexOf(selected)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new choice is shown once.
  useEffect(() => showSelected(), [selected]);

  return (
    <Bar>
      <ScrollView ref={scrollView} {...scrollInputs}>
        {tabs.map(({ filterId, showText }) => (
          <Tab
            key={filterId}
            testID={`special-tab-${filterId}`}
            aria-selected={filterId === selected}
            onLayout={measure(filterId)}
            onPress={() => onChange(filterId)}
            $isSelected={filterId === selected}
          >
            <TabText>{showText}</TabText>
          </Tab>
        ))}
      </ScrollView>
      {!!hasNext && (
        <NextButton testID="special-tab-next" onPress={showNext}>
          <Icon name="chevron-right" size={24} color={colors.neutral[0]} gapWidth={0} />
        </NextButton>
      )}
    </Bar>
  );
}
