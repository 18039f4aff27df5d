import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { Button } from '@/ui/widgets/Button';
import { ButtonBlock } from './InstructionsSection.styles';
import { Container, Description, Title } from './journey.styles';
import { findBlock, JOURNEY_BODY } from './journeyBody';

const SHORT_LENGTH = 80;

/** What guests must know before they book. */
export function InstructionsSection() {
  const { t } = useLocale();
  const { journey, handleOnLayout } = useJourneyContext();
  const { id, title, description } = findBlock(journey, JOURNEY_BODY.SECTION_D);
  const [isCollapsed, setIsCollapsed] = useState(true);
  const text = description ?? '';
  const shownText = isCollapsed ? `${text.slice(0, SHORT_LENGTH)}...` : text;

  return (
    <Container onLayout={handleOnLayout?.(id)}>
      <Title>{title}</Title>
      <Description>{shownText}</Description>
      <ButtonBlock>
        <Button type="flat" size="small" testID="journey-instructions-btn" onPress={() => setIsCollapsed(!isCollapsed)}>
          {t(isCollapsed ? 'view.link.more_rateplan' : 'action_collapse')}
        </Button>
      </ButtonBlock>
    </Container>
  );
}
