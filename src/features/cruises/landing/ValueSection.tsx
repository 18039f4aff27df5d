/*
 * Lists the reasons to book as rows of a round icon and two texts, under an optional title. It
 * draws whatever cards it gets and leaves it to the page to skip the section when there are none.
 */
import type { CruiseIndexPageData } from '@/data/http';
import { BodyText, CardTitle, SectionTitle } from '@/features/content/blocks/texts.styles';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { IconContainer, TextContainer, ValueItem, Wrapper } from './ValueSection.styles';

/**
 * The tints repeat in order: with four of them, the fifth card has index 4, and 4 % 4 = 0 gives it
 * the first tint again. The remainder stays within the list for any card index.
 */
const TINTS = [colors.warning[1], colors.primary[1], colors.success[1], '#f9f0eb'];

/** Why to book a cruise here. */
export function ValueSection({ title, cards }: NonNullable<CruiseIndexPageData['valueSection']>) {
  return (
    <Wrapper>
      {!!title && <SectionTitle>{title}</SectionTitle>}
      {cards?.map((card, index) => (
        <ValueItem key={`${card.title}-${index}`}>
          <IconContainer $color={TINTS[index % TINTS.length]!}>
            <PlaceHolderFastImage
              source={{ uri: card.imageUrl }}
              defaultSource={DEFAULT_IMAGE.DEFAULT}
              style={{ width: 40, height: 40 }}
            />
          </IconContainer>
          <TextContainer>
            <CardTitle>{card.title}</CardTitle>
            <BodyText>{card.content}</BodyText>
          </TextContainer>
        </ValueItem>
      ))}
    </Wrapper>
  );
}
