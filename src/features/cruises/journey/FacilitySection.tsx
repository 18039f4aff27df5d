import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { toList } from '@/features/content/blocks/toList';
import { FacilityCard } from './FacilityCard';
import { CardList, Description, Row, Rows, Subtitle } from './journey.styles';
import { useJourneyReport } from './journeyActions';
import { findBlock, JOURNEY_BODY } from './journeyBody';

/** What there is on board, in pictures to look at closely. */
export function FacilitySection() {
  const { journey, handleOnLayout } = useJourneyContext();
  const report = useJourneyReport();
  const { id, rows } = findBlock(journey, JOURNEY_BODY.SECTION_C);
  return (
    <Rows onLayout={handleOnLayout?.(id)}>
      {rows?.map(({ title, description, images }, rowIndex) => (
        <Row key={`${title}-${rowIndex}`}>
          <Subtitle>{title}</Subtitle>
          <Description>{description}</Description>
          <CardList>
            {toList(images).map((image, index, all) => (
              <FacilityCard
                key={`${image.title}-${index}`}
                {...image}
                index={index}
                imageUrls={all.map(({ imageUrl = '' }) => imageUrl)}
                imageDescriptions={all.map((one) => [one.title, one.description].filter(Boolean).join(' - '))}
                onPress={() => report('ClickType3Image')}
              />
            ))}
          </CardList>
        </Row>
      ))}
    </Rows>
  );
}
