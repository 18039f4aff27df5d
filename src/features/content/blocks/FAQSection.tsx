/*
 * Shows questions by type: tabs choose a type, and the accordions below list the questions whose
 * typeId matches it. The page type decides which analytics events are sent and how much room stays
 * below. Without types or questions, just a placeholder is drawn.
 */
import { useState } from 'react';
import type { ViewProps } from 'react-native';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { FaqConfig } from '@/data/http';
import { Tabs } from '@/ui/widgets/Tabs';
import { Accordion } from './Accordion';
import { AccordionWrapper, Placeholder, Section, Title } from './FAQSection.styles';
import { PROMOTION_PAGE_TYPES, type PromotionPageType } from './promotionPages';
import { toList } from './toList';

type FAQSectionProps = {
  faq?: FaqConfig | null;
  gaEventKey?: string;
  pageType?: PromotionPageType;
  selectedMainTab?: { id: string };
  onLayout?: ViewProps['onLayout'];
};

/** Questions and answers at the end of a promotion page. */
export function FAQSection({
  faq,
  gaEventKey = '',
  pageType = PROMOTION_PAGE_TYPES.PACKAGE,
  selectedMainTab,
  onLayout,
}: FAQSectionProps) {
  const { t } = useLocale();
  const types = toList(faq?.types);
  const questions = toList(faq?.questionAndAnswer);
  // Stays undefined until a press, so the first tab is selected even when the types arrive after
  // the first render.
  const [chosen, setChosen] = useState<string>();
  // A type without an id gets no tab, as no question could be matched to it.
  const tabs = types.filter(({ id }) => id).map(({ id, name }) => ({ value: id, label: name }));
  const selected = chosen ?? tabs[0]?.value;
  const isRail = pageType === PROMOTION_PAGE_TYPES.THSR_PROMOTION;

  // Stands after the hook calls, which must run in the same order on every render.
  if (types.length === 0 || questions.length === 0) return <Placeholder />;

  // With the key "Summer", a rail page logs "Summer_Index_Click_FAQ_Tab" and other pages log
  // "Package_Summer_ClickFAQTab".
  function chooseType(id: string) {
    setChosen(id);
    if (isRail) ZuRivivere.logEvent(`${gaEventKey}_Index_Click_FAQ_Tab`, { group: selectedMainTab?.id });
    else ZuRivivere.logEvent(`Package_${gaEventKey}_ClickFAQTab`);
  }

  // Closing a question logs nothing, and neither does a rail page.
  function handleQuestion(isOpen: boolean) {
    if (isOpen && !isRail) ZuRivivere.logEvent(`Package_${gaEventKey}_ClickFAQView`);
  }

  // The selected type is part of each key, so an answer opened under one tab doesn't stay open at
  // the same index under another. Journey pages get no room below the questions.
  return (
    <Section testID="faq-section" onLayout={onLayout}>
      <Title>{t('menu.options.qa')}</Title>
      <Tabs
        size="small"
        value={selected}
        options={tabs}
        contentContainerStyle={{ paddingHorizontal: 16 }}
        onPress={chooseType}
      />
      <AccordionWrapper $isLast={pageType !== PROMOTION_PAGE_TYPES.JOURNEY}>
        {questions
          .filter(({ typeId }) => typeId === selected)
          .map(({ question, answer }, index) => (
            <Accordion
              key={`${selected}-${index}`}
              testID={`faq-${selected}-${index}`}
              title={question}
              content={answer}
              onPress={handleQuestion}
            />
          ))}
      </AccordionWrapper>
    </Section>
  );
}
