import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { openLink } from '@/features/content/blocks/openLink';
import { LinkText } from '@/ui/widgets/LinkText';
import { ExcursionInformationCard } from './ExcursionInformationCard';
import { CardList, Container, Description, Row, Rows, Subtitle, Title } from './journey.styles';
import { openCardLink, useJourneyReport } from './journeyActions';
import { findBlock, JOURNEY_BODY } from './journeyBody';

/** What there is to do on land. */
export function ExcursionInformationSection() {
  const { journey, handleOnLayout } = useJourneyContext();
  const report = useJourneyReport();
  const { id, title, rows } = findBlock(journey, JOURNEY_BODY.SECTION_E);

  function openCard(link: string | undefined) {
    report('ClickType5Action', { type5_url: link });
    openCardLink(link);
  }

  return (
    <Container onLayout={handleOnLayout?.(id)}>
      <Title>{title}</Title>
      <Rows>
        {rows?.map((row, rowIndex) => (
          <Row key={`${row.title}-${rowIndex}`}>
            <Subtitle>{row.title}</Subtitle>
            {!!row.description && <Description>{row.description}</Description>}
            <CardList>
              {row.cards?.map((card, index) => (
                <ExcursionInformationCard key={`${card.title}-${index}`} {...card} index={index} onPress={openCard} />
              ))}
            </CardList>
            {!!row.additional?.text && (
              <Description>
                <LinkText onPress={() => row.additional?.linkUrl && openLink(row.additional.linkUrl)}>
                  {row.additional.text}
                </LinkText>
              </Description>
            )}
          </Row>
        ))}
      </Rows>
    </Container>
  );
}
