/*
 * Draws one card that is a single link: picture and badge on top, then title, description and the
 * optional parts. Extra lines and highlight each bring their own divider, so a card without them
 * shows no stray rule. The caller supplies the press handler and may add content such as a price
 * at the end.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { BodyText, NoteText, TagIcon } from './blocks/texts.styles';
import {
  Badge,
  BadgeText,
  CardFrame,
  Content,
  Divider,
  ExtraLine,
  ExtraLines,
  Highlight,
  PictureFrame,
  Title,
} from './PromotionCard.styles';

type PromotionCardProps = {
  card: {
    title?: string;
    description?: string;
    label?: string;
    imageUrl?: string;
    highlightText?: string;
    additionalText1?: string;
    additionalText2?: string;
  };
  onPress: () => void;
  /** The price, where the card has one. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The same height as PictureFrame; change both together, or the picture is cut or leaves a gap.
 */
const picture = { width: '100%', height: 200 } as const;

/** An offer on a promotion page. */
export function PromotionCard({ card, onPress, children, style, testID }: PromotionCardProps) {
  const { title, description, label, imageUrl, highlightText, additionalText1, additionalText2 } = card;
  // Boolean() keeps an empty string from landing in the view outside a text element. One extra
  // text is enough to draw both rows: with only additionalText2 set, the first row stays empty and
  // the second keeps its place.
  return (
    <CardFrame testID={testID} role="link" onPress={onPress} style={style}>
      <PictureFrame>
        <PlaceHolderFastImage source={{ uri: imageUrl }} defaultSource={DEFAULT_IMAGE.DEFAULT} style={picture} />
        <Badge>
          <BadgeText>{label}</BadgeText>
        </Badge>
      </PictureFrame>
      <Content>
        <Title>{title}</Title>
        <BodyText>{description}</BodyText>
        {Boolean(additionalText1 || additionalText2) && (
          <>
            <Divider />
            <ExtraLines>
              <ExtraLine>{additionalText1}</ExtraLine>
              <ExtraLine>{additionalText2}</ExtraLine>
            </ExtraLines>
          </>
        )}
        {Boolean(highlightText) && (
          <>
            <Divider />
            <Highlight>
              <TagIcon />
              <NoteText>{highlightText}</NoteText>
            </Highlight>
          </>
        )}
        {children}
      </Content>
    </CardFrame>
  );
}
