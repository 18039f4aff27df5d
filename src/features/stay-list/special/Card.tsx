import type { SpecialCard } from '@/data/http';
import { openEditorLink } from '@/features/product/blocks/openEditorLink';
import { ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import {
  BnbName,
  Content,
  Description,
  FinalPrice,
  FormerPrice,
  Frame,
  fullPicture,
  fullPictureFrame,
  halfPicture,
  PriceRow,
  Prices,
  PriceText,
  Title,
} from './Card.styles';
import { getImageSize } from './getImageSize';

export function Card({ card, index }: { card: SpecialCard; index: number }) {
  return (
    <Frame
      $isFirst={index === 0}
      onPress={() => openEditorLink(card.link, { fromSearch: true, nextPage: ROUTE_NAME_MAP.SPECIAL })}
    >
      {card.title ? <FullImgContent card={card} /> : <HalfImgContent card={card} />}
    </Frame>
  );
}

function FullImgContent({ card }: { card: SpecialCard }) {
  return (
    <>
      <PlaceHolderFastImage
        source={{ uri: getImageSize(card.imageUrl) }}
        defaultSource={DEFAULT_IMAGE.BNB}
        containerStyle={fullPictureFrame}
        style={fullPicture}
      />
      <Title>{card.title}</Title>
    </>
  );
}

function HalfImgContent({ card }: { card: SpecialCard }) {
  const { imageUrl, bnbName, description, price, priceDescription, finalprice } = card;
  const isReduced = Boolean(price);
  return (
    <>
      <PlaceHolderFastImage
        source={{ uri: getImageSize(imageUrl) }}
        defaultSource={DEFAULT_IMAGE.BNB}
        style={halfPicture}
      />
      <Content>
        <BnbName>{bnbName}</BnbName>
        <Description>{description}</Description>
        <Prices>
          {isReduced && <FormerPrice>{price}</FormerPrice>}
          <PriceRow>
            <PriceText $isReduced={isReduced}>{priceDescription}</PriceText>
            <FinalPrice $isReduced={isReduced}>{finalprice}</FinalPrice>
          </PriceRow>
        </Prices>
      </Content>
    </>
  );
}
