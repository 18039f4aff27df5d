import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { Button } from '@/ui/widgets/Button';
import { CardList, Title } from './journey.styles';
import { openCardLink, useJourneyReport } from './journeyActions';
import { findBlock, JOURNEY_BODY } from './journeyBody';
import { OtherCruiseCard } from './OtherCruiseCard';
import { Band, ButtonBlock, Placeholder } from './OtherCruiseSection.styles';

/** More journeys, and space for the contact bar that lies over the end of the page. */
export function OtherCruiseSection() {
  const { journey, footerHeight = 0 } = useJourneyContext();
  const report = useJourneyReport();
  const { title, cards } = findBlock(journey, JOURNEY_BODY.SECTION_ITEM);
  const { text, linkUrl } = journey?.actionButton ?? {};

  function openCard(card: { title?: string; linkUrl?: string }) {
    report('ClickOtherView', { other_journey_card_title: card.title, other_journey_card_url: card.linkUrl });
    openCardLink(card.linkUrl);
  }

  function openMore() {
    if (!linkUrl) return;
    report('ClickMore', { more_title: text, more_url: linkUrl });
    openCardLink(linkUrl);
  }

  return (
    <Band>
      <Title>{title}</Title>
      <CardList>
        {cards?.map((card, index) => (
          <OtherCruiseCard
            key={`${card.title}-${index}`}
            currency={journey?.currency}
            {...card}
            index={index}
            onPress={openCard}
          />
        ))}
      </CardList>
      <ButtonBlock>
        <Button type="outline" size="large" testID="journey-more-btn" onPress={openMore}>
          {text}
        </Button>
      </ButtonBlock>
      <Placeholder $height={footerHeight + 40} />
    </Band>
  );
}
