/*
 * Draws price bubbles with an arrow below, for one stay or for several at one place. Both markers
 * spread the same two flags over their parts, so fill, edge and text change colour together. The
 * arrow is two triangles, and their order matters: the fill-coloured one comes second and covers
 * all but the rim of the edge-coloured one.
 */
import { useLocale } from '@/core/locale';
import { Arrow, ArrowBorder, Bubble, Container, PriceText, StackedBubble } from './PriceMarker.styles';

type Look = { fontSize?: number; inverse?: boolean; visited?: boolean };

/** A price with an arrow to its place below it. */
export function PriceMarker({ amount, fontSize = 13, inverse = false, visited = false }: Look & { amount: number }) {
  const { formatMoney } = useLocale();
  const look = { $isInverse: inverse, $isVisited: visited };
  return (
    <Container>
      <Bubble {...look}>
        <PriceText {...look} $fontSize={fontSize}>
          {formatMoney(amount)}
        </PriceText>
      </Bubble>
      <ArrowBorder {...look} />
      <Arrow {...look} />
    </Container>
  );
}

/** As above, for several stays at the same place. */
export function MultiPriceMarker({
  count,
  minPrice,
  fontSize = 13,
  inverse = false,
  visited = false,
}: Look & { count: number; minPrice: number }) {
  const { t, formatMoney } = useLocale();
  const look = { $isInverse: inverse, $isVisited: visited };
  // The two bubbles behind are positioned absolutely and take no room. With tops at 0, 4 and 8, a
  // strip of 4 pixels of each shows above the front one.
  return (
    <Container>
      <StackedBubble {...look} $top={0} />
      <StackedBubble {...look} $top={4} />
      <Bubble {...look} $top={8}>
        <PriceText {...look} $fontSize={fontSize}>
          {[count, t('list.map.same_coordinate_pin.bnb_number')].join(' ')}
        </PriceText>
        <PriceText {...look} $fontSize={fontSize}>
          {t('list.map.same_coordinate_pin.from', { price: formatMoney(minPrice) })}
        </PriceText>
      </Bubble>
      <ArrowBorder {...look} />
      <Arrow {...look} />
    </Container>
  );
}
