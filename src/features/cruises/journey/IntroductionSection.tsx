import { View } from 'react-native';

import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Container, Description, Title } from './journey.styles';
import { findBlock, JOURNEY_BODY } from './journeyBody';
import { MarkableText } from './MarkableText';

/** What the journey is, in a text and pictures. */
export function IntroductionSection() {
  const { journey, handleOnLayout } = useJourneyContext();
  const { id, title, description, imageUrls } = findBlock(journey, JOURNEY_BODY.SECTION_A);
  return (
    <Container onLayout={handleOnLayout?.(id)} style={{ paddingTop: 24 }}>
      <Title>{title}</Title>
      <MarkableText text={description} TextComponent={Description} />
      <View>
        {imageUrls?.map((uri, index) => (
          <PlaceHolderFastImage
            key={`${uri}-${index}`}
            source={{ uri }}
            priority="high"
            defaultSource={DEFAULT_IMAGE.DEFAULT}
            imgResizeMode="contain"
            style={{ width: '100%', height: 200 }}
          />
        ))}
      </View>
    </Container>
  );
}
