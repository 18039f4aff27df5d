import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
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
      {rows?.map(({ title, description, images = [] }) => (
        <Row key={title}>
          <Subtitle>{title}</Subtitle>
          <Description>{description}</Description>
          <CardList>
            {images.map((image, index) => (
              <FacilityCard
                key={`${image.title}-${index}`}
                {...image}
                index={index}
                imageUrls={images.map(({ imageUrl = '' }) => imageUrl)}
                imageDescriptions={images.map((one) => [one.title, one.description].filter(Boolean).join(' - '))}
                onPress={() => report('ClickType3Image')}
              />
            ))}
          </CardList>
        </Row>
      ))}
    </Rows>
  );
}
