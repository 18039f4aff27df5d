/*
 * Puts counts and prices into a translated sentence by cutting it at its color tags and swapping
 * the placeholders among the pieces.
 */
import { useLocale } from '@/core/locale';
import { PriceHighLight, PriceRange, PriceRangeWrap } from './MultiplePinHint.styles';
import type { MapPinGroup } from './mapPins';

/** How many stays are at one place, and what they cost. */
export function MultiplePinHint({ clusterData }: { clusterData: MapPinGroup }) {
  const { t, formatMoney } = useLocale();
  const { min = 0, max = 0, count, bnbs } = clusterData;
  const favoriteCount = bnbs.filter(({ favorite }) => favorite).length;
  // A piece is swapped only if it equals a key in full, so the tags must enclose the placeholder
  // exactly. The Set merges equal prices: 80 and 80 give one price, 80 and 120 a range.
  const values: Record<string, string | number> = {
    '{bnbCount}': count,
    '{favoriteCount}': favoriteCount,
    '{price}': [...new Set([min, max])].map((price) => formatMoney(price)).join(' ~ '),
  };
  const text = favoriteCount > 0 ? t('map.favorit_bnb_counts') : t('map.bnb_counts');
  return (
    <PriceRangeWrap>
      <PriceRange testID="map-group-hint">
        {text
          .split(/<\/?color>/)
          .map((piece, index) =>
            piece in values ? <PriceHighLight key={index}>{values[piece]}</PriceHighLight> : piece,
          )}
      </PriceRange>
    </PriceRangeWrap>
  );
}
