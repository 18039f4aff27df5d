import { useState } from 'react';

import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { reportPromotion } from '@/features/content/blocks/promotionTracking';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { ButtonSelector } from '@/ui/widgets/ButtonSelector';
import { getSchedule } from './getSchedule';
import { Container, Description, Row, Rows, Subtitle, Title } from './journey.styles';
import { useJourneyReport } from './journeyActions';
import { findBlock, JOURNEY_BODY } from './journeyBody';
import { MarkableText } from './MarkableText';
import { ScheduleCard } from './ScheduleCard';

/** When the ship sails and what that costs. */
export function ScheduleSection() {
  const { type = '', subTab } = useRouteParams(ROUTE_NAME_MAP.JOURNEY);
  const { journey, handleOnLayout, setSelectedSubTab } = useJourneyContext();
  const report = useJourneyReport();
  const { id, title, description, tabs, cards } = findBlock(journey, JOURNEY_BODY.SECTION_B);
  const schedule = getSchedule(tabs, cards);

  const first = subTab || schedule[0]?.id;
  const [choice, setChoice] = useState({ first, selected: first });
  if (choice.first !== first) setChoice({ first, selected: first });
  const groups = schedule.find((tab) => tab.id === choice.selected)?.groups ?? [];

  function chooseTab(tabId: string) {
    setChoice({ first, selected: tabId });
    setSelectedSubTab?.(tabId);
    report('ClickType2MainTab', { maintab_des: tabs?.find((tab) => tab.id === tabId)?.name });
    reportPromotion({ type, mainTab: id, subTab: tabId, isJourney: true });
  }

  return (
    <Container testID="journey-schedule" onLayout={handleOnLayout?.(id)}>
      <Title>{title}</Title>
      <MarkableText text={description} TextComponent={Description} />
      <ButtonSelector
        value={choice.selected}
        options={schedule.map((tab) => ({ label: tab.name, value: tab.id }))}
        onChange={chooseTab}
      />
      <Rows>
        {groups.map((group, groupIndex) => (
          <Row key={`${group.id}-${groupIndex}`}>
            {!!group.name && <Subtitle>{group.name}</Subtitle>}
            {group.cards.map((card, index) => (
              <ScheduleCard key={`${card.title}-${index}`} {...card} />
            ))}
          </Row>
        ))}
      </Rows>
    </Container>
  );
}
