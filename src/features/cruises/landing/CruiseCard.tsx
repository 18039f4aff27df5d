import type { CurationCardData } from '@/data/http';
import { openLink } from '@/features/content/blocks/openLink';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import {
  CardText,
  CardTitle,
  CardWrapper,
  ContentWrapper,
  Divider,
  HighlightText,
  HighlightWrapper,
  ImageWrapper,
  Label,
  LabelText,
  TagIcon,
} from './CurationSections.styles';

function openCard({ url, title }: CurationCardData) {
  const type = url?.match(/\/journey\/(.+)\//)?.[1];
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
        {!!description && <CardText>{description}</CardText>}
        {Boolean(additionalText1 || additionalText2) && <Divider />}
        {!!additionalText1 && <CardText>{additionalText1}</CardText>}
        {!!additionalText2 && <CardText>{additionalText2}</CardText>}
        {!!highlightText && (
          <>
            <Divider />
            <HighlightWrapper>
              <TagIcon />
              <HighlightText>{highlightText}</HighlightText>
            </HighlightWrapper>
          </>
        )}
      </ContentWrapper>
    </CardWrapper>
  );
}
