import { BodyText, CardTitle } from '@/features/content/blocks/texts.styles';
import { CardPicture } from './CardPicture';
import { CardContent, RaisedCard } from './journey.styles';
import type { ExcursionCardData } from './journeyBody';

type ExcursionInformationCardProps = ExcursionCardData & { index: number; onPress: (link?: string) => void };

export function ExcursionInformationCard({
  title,
  description,
  imageUrl,
  linkUrl,
  index,
  onPress,
}: ExcursionInformationCardProps) {
  return (
    <RaisedCard role="link" onPress={() => onPress(linkUrl)}>
      <CardPicture imageUrl={imageUrl} index={index} height={220} />
      <CardContent>
        <CardTitle>{title}</CardTitle>
        <BodyText>{description}</BodyText>
      </CardContent>
    </RaisedCard>
  );
}
