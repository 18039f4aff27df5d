import type { CurationCardData } from '@/data/http';
import { openLink } from '@/features/content/blocks/openLink';
import { BodyText, CardTitle, NoteText, TagIcon } from '@/features/content/blocks/texts.styles';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import {
  CardWrapper,
  ContentWrapper,
  Divider,
  HighlightWrapper,
  ImageWrapper,
  Label,
  LabelText,
} from './CurationSections.styles';

function openCard({ url, title }: CurationCardData) {
  const type = url?.split(/[?#]/)[0]?.match(/\/journey\/(.+)\//)?.[1];
  if (type) navigate(ROUTE_NAME_MAP.MAIN_STACK, { screen: ROUTE_NAME_MAP.JOURNEY, params: { type, title } });
  else if (url) openLink(url);
}

/** An offer that an editor has chosen. */
export function CruiseCard({ card }: { card: CurationCardData }) {
  const { title, description, label, imageUrl, highlightText, additionalText1, additionalText2 } = card;
  return (
    <CardWrapper role="link" testID={`curation-card-${title}`} onPress={() => openCard(card)}>
      <ImageWrapper>
        <PlaceHolderFastImage
          source={{ uri: imageUrl }}
          defaultSource={DEFAULT_IMAGE.ACTIVITY}
          style={{ width: '100%', height: 200 }}
        />
        {!!label && (
          <Label>
            <LabelText>{label}</LabelText>
          </Label>
        )}
      </ImageWrapper>
      <ContentWrapper>
        <CardTitle>{title}</CardTitle>
        {!!description && <BodyText>{description}</BodyText>}
        {Boolean(additionalText1 || additionalText2) && <Divider />}
        {!!additionalText1 && <BodyText>{additionalText1}</BodyText>}
        {!!additionalText2 && <BodyText>{additionalText2}</BodyText>}
        {!!highlightText && (
          <>
            <Divider />
            <HighlightWrapper>
              <TagIcon />
              <NoteText>{highlightText}</NoteText>
            </HighlightWrapper>
          </>
        )}
      </ContentWrapper>
    </CardWrapper>
  );
}
