import { CDN_URL } from '@/core/config';
import type { MessageKey } from '@/core/locale';

export interface PopularCity {
  /** The text on the tile, by which its place is found in the region. */
  name: MessageKey;
  image: string;
}

type TileName<Key = MessageKey> = Key extends `index_search_accommodation.popular_city.${infer Name}` ? Name : never;

const tile = (name: TileName, picture: string): PopularCity => ({
  name: `index_search_accommodation.popular_city.${name}`,
  image: `${CDN_URL}/static/images/index/webp/cities/${picture}.webp`,
});

/** The picture tiles of each region, by the region's id. */
export const POPULAR_CITIES: Readonly<Record<number, readonly PopularCity[]>> = {
  1: [
    tile('taipei', 'Tw_taipei_mobile_s2445'),
    tile('taichung', 'Tw_taichung_mobile_s2445'),
    tile('tainan', 'Tw_tainan_mobile_2024'),
    tile('yilan', 'Tw_yilan_mobile_s2445'),
    tile('hualien', 'Tw_hualien_mobile_2024'),
    tile('kaohsiung', 'Tw_kaohsiung_mobile_2024'),
  ],
  2: [
    tile('tokyo', 'Jp_tokyo_mobile_s2445'),
    tile('osaka', 'Jp_osaka_mobile_s2445'),
    tile('okinawa', 'Jp_okinawa_mobile_s2445'),
    tile('kyoto', 'Jp_kyoto_mobile_s2445'),
    tile('fukuoka', 'Jp_fukuoka_mobile_2024'),
    tile('yamanashi', 'Jp_yamanashi_mobile_2024'),
  ],
  3: [
    tile('seoul', 'Kr_seoul_mobile'),
    tile('busan', 'Kr_busan_web'),
    tile('jeju', 'Kr_Jeju_mobile'),
    tile('daegu', 'Kr_daegu_mobile'),
    tile('gyeongju', 'Kr_gyeongju_mobile'),
    { name: 'index_city_gangneung', image: `${CDN_URL}/static/images/index/webp/Kr_gangneung_mobile.webp` },
  ],
  4: [
    tile('bangkok', 'Th_bankok_mobile'),
    tile('chiang_mai', 'Th_chiang-mai_mobile'),
    tile('singapore', 'Sg_singapore_mobile'),
    tile('kuala_lumpur', 'My_kuala-lumpur_mobile'),
    tile('hanoi', 'Vn_hanoi_mobile'),
    tile('boracay', 'Ph_boracay_mobile'),
  ],
  5: [
    tile('new_york', 'Us_new-york_mobile'),
    tile('los_angeles', 'Us_los-angeles_mobile'),
    tile('san_francisco', 'Us_san-francisco_mobile'),
    tile('hawaii', 'Us_hawaii_mobile'),
    tile('vancouver', 'Ca_vancouver_mobile'),
    tile('toronto', 'Ca_toronto_mobile'),
  ],
  6: [
    tile('paris', 'Fr_paris_mobile'),
    tile('london', 'Uk_london_mobile'),
    tile('berlin', 'De_berlin_mobile'),
    tile('vienna', 'At_vienna_mobile'),
    tile('barcelona', 'Es_barcelona_mobile'),
    tile('rome', 'It_rome_mobile'),
  ],
  7: [
    tile('sydney', 'Au_sydney_mobile'),
    tile('melbourne', 'Au_melbourne_mobile'),
    tile('auckland', 'Nz_auckland_mobile'),
    tile('brisbane', 'Au_brisbane_mobile'),
    tile('christchurch', 'Nz_christchurch_mobile'),
  ],
  8: [
    tile('beijing', 'Cn_beijing_mobile'),
    tile('shanghai', 'Cn_shanghai_mobile'),
    tile('hangzhou', 'Cn_hangzhou_mobile'),
    tile('guangzhou', 'Cn_guangzhou_mobile'),
    tile('hong_kong', 'Hk_island_mobile'),
    tile('macau', 'Mo_macau_mobile'),
  ],
};
