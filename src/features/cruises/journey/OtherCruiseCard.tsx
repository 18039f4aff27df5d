import { BodyText, CardTitle } from '@/features/content/blocks/texts.styles';
import { CardPicture } from './CardPicture';
import { CardContent, RaisedCard } from './journey.styles';
import type { OtherCruiseCardData } from './journeyBody';
import { PriceBlock, PriceCurrency, PriceText } from './OtherCruiseSection.styles';

type OtherCruiseCardProps = OtherCruiseCardData & {
  index: number;
  onPress: (card: { title?: string; linkUrl?: string }) => void;
};

export function OtherCruiseCard({
  title,
  description,
  additionalText,
  currency,
  price,
  imageUrl,
  linkUrl,
  index,
  onPress,
}: OtherCruiseCardProps) {
  return (
    <RaisedCard role="link" onPress={() => onPress({ title, linkUrl })}>
      <CardPicture imageUrl={imageUrl} index={index} />
      <CardContent>
        <CardTitle numberOfLines={1}>{title}</CardTitle>
        <BodyText>{description}</BodyText>
        <BodyText>{additionalText}</BodyText>
        <PriceBlock>
          <PriceCurrency>{currency}</PriceCurrency>
          <PriceText>{price}</PriceText>
        </PriceBlock>
      </CardContent>
    </RaisedCard>
  );
}
