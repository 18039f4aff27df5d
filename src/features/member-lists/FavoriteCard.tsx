/*
 * Shows one city as a row with cover image, name and a count of stays, and opens that city's
 * detail screen when pressed. All it shows comes from `data`; it keeps no state.
 */
import { useLocale } from '@/core/locale';
import type { FavoriteCity } from '@/data/http';
import { emptyBnbImageSquare } from '@/features/stay-list/blocks/MapBnbCard';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Content, Divider, InnerWrapper, PressWrap, SubTitle, Title } from './FavoriteCard.styles';

/** A city with how many of its stays the member has saved. */
export function FavoriteCard({ data: { cityId, cityName, totalBnbs, bnbCoverImage } }: { data: FavoriteCity }) {
  const { t } = useLocale();

  function openCity() {
    // The name travels along as `title` beside the id, so the detail screen has it without looking
    // the city up.
    navigate(ROUTE_NAME_MAP.FAVORITE_STACK, {
      screen: ROUTE_NAME_MAP.FAVORITE_DETAIL,
      params: { cityId, title: cityName },
    });
  }

  // The divider sits outside the press target, so it neither reacts to a press nor changes colour
  // with the row.
  return (
    <>
      <PressWrap testID={`favorite-city-${cityId}`} accessibilityRole="button" onPress={openCity}>
        <Content>
          <PlaceHolderFastImage
            source={{ uri: bnbCoverImage }}
            defaultSource={emptyBnbImageSquare}
            style={{ width: 52, height: 52 }}
          />
          <InnerWrapper>
            <Title>{cityName}</Title>
            <SubTitle>{t('list.wording.search_result_sum', { count: totalBnbs })}</SubTitle>
          </InnerWrapper>
        </Content>
      </PressWrap>
      <Divider />
    </>
  );
}
