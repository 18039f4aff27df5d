/*
 * Shows the questions of one type at a time, under tabs that switch the type. The selected type id
 * is the only state. Tabs and visible questions are derived from the props at each render, so new
 * props need no copying, and a selection that the tabs no longer offer gives way to the first tab.
 */
import { useState } from 'react';

import type { FaqConfig } from '@/data/http';
import { Accordion } from '@/features/content/blocks/Accordion';
import { toList } from '@/features/content/blocks/toList';
import { Tabs } from '@/ui/widgets/Tabs';
import { AccordionWrapper, Title, Wrapper } from './FAQSection.styles';

/** What guests ask about cruises, by subject. */
export function FAQSection({ faq }: { faq?: FaqConfig }) {
  const types = toList(faq?.types);
  const questions = toList(faq?.questionAndAnswer);
  // A type without an id gets no tab, because questions are matched to the selected tab by their
  // typeId.
  const options = types.filter(({ id }) => id).map(({ id, name }) => ({ value: id, label: name }));
  const [selected, setSelected] = useState(options[0]?.value);
  // The choice stays while the guest looks at another cruise line, if that has questions of this type too.
  if (options[0] && !options.some(({ value }) => value === selected)) setSelected(options[0].value);

  // This return has to stay below useState, since hooks must run in the same order even when there
  // is nothing to show.
  if (types.length === 0 || questions.length === 0) return null;
  return (
    <Wrapper testID="cruise-faq">
      <Title>{faq?.title}</Title>
      <Tabs
        size="small"
        value={selected}
        options={options}
        contentContainerStyle={{ paddingHorizontal: 16 }}
        onPress={setSelected}
      />
      <AccordionWrapper>
        {questions
          .filter(({ typeId }) => typeId === selected)
          .map(({ question, answer }, index) => (
            <Accordion key={`${question}-${index}`} isOpenedByTitle title={question} content={answer} />
          ))}
      </AccordionWrapper>
    </Wrapper>
  );
}
