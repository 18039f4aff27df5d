/*
 * Draws a fixed list of destinations as a grid of picture banners. Each entry holds what its
 * banner needs: a message key for the label, a picture bundled with the app and an optional badge
 * flag. A press hands the whole entry to the caller, which decides what happens next; nothing here
 * navigates or logs.
 */
import { Image } from 'expo-image';

import { type MessageKey, useLocale } from '@/core/locale';
import { Badge } from '@/ui/widgets/Badge';
import { Banner, BannerPicture, Grid, Heading, Label, LabelRow, Wrapper } from './CountryList.styles';

/**
 * Exported because the press handler receives the whole entry, including `code` and
 * `countryNameEn`, which are not shown on the banner.
 */
export interface CountryBanner {
  /**
   * A key for `t` and not the text itself, so the label follows the current locale.
   */
  country: MessageKey;
  /** The group of the destination catalogue that the banner opens. */
  code: string;
  /** The group's name in analytics. */
  countryNameEn: string;
  /**
   * The number that `require` gives for a bundled asset, not an address.
   */
  image: number;
  /**
   * Left out, it means no badge.
   */
  withNewBadge?: boolean;
}

/**
 * The order here is the order on the screen, from left to right and two to a row. `code` has to
 * stay unique, since it is the React key and part of the test ID. The bundler resolves `require`
 * while it builds, so each path must be written out as a literal string.
 */
const COUNTRIES: CountryBanner[] = [
  {
    country: 'index.title.banner_taiwan',
    code: 'TW',
    countryNameEn: 'Taiwan',
    image: require('../../../../assets/cities/Taiwan.webp'),
  },
  {
    country: 'index.title.banner_japan',
    code: 'JP',
    countryNameEn: 'Japan',
    image: require('../../../../assets/cities/Tokyo.webp'),
  },
  {
    country: 'index.title.banner_korea',
    code: 'KR',
    countryNameEn: 'Korea',
    image: require('../../../../assets/cities/Seoul.webp'),
  },
  {
    country: 'index.title.banner_thailand',
    code: 'TH',
    countryNameEn: 'Thailand',
    image: require('../../../../assets/cities/Bangkok.webp'),
  },
  {
    country: 'index_title_banner_hkmo',
    code: 'HK_MO',
    countryNameEn: 'Hong Kong & Macau',
    image: require('../../../../assets/cities/HongkongIsland.webp'),
    withNewBadge: true,
  },
  {
    country: 'index_title_banner_sgmy',
    code: 'SG_MY',
    countryNameEn: 'Singapore & Malaysia',
    image: require('../../../../assets/cities/Singapore.webp'),
    withNewBadge: true,
  },
  {
    country: 'index_title_banner_sa',
    code: 'SEA',
    countryNameEn: 'Southeast Asia',
    image: require('../../../../assets/cities/DaNang.webp'),
    withNewBadge: true,
  },
  {
    country: 'index_title_banner_usca',
    code: 'US_CA',
    countryNameEn: 'US and Canada',
    image: require('../../../../assets/cities/NewYork.webp'),
    withNewBadge: true,
  },
  {
    country: 'index_title_banner_nzau',
    code: 'NZ_AU',
    countryNameEn: 'New Zealand and Australia',
    image: require('../../../../assets/cities/Auckland.webp'),
    withNewBadge: true,
  },
  {
    country: 'index_title_banner_eu',
    code: 'EU',
    countryNameEn: 'Europe',
    image: require('../../../../assets/cities/Paris.webp'),
    withNewBadge: true,
  },
];

/** Countries in pictures; each opens its cities. */
export function CountryList({ onPressItem }: { onPressItem: (item: CountryBanner) => void }) {
  const { t } = useLocale();
  return (
    <Wrapper testID="home-countries">
      <Heading>{t('index.title.country')}</Heading>
      <Grid>
        {COUNTRIES.map((item) => (
          <Banner
            key={item.code}
            testID={`home-country-${item.code}`}
            accessibilityRole="button"
            onPress={() => onPressItem(item)}
          >
            <BannerPicture>
              <Image source={item.image} style={{ width: '100%', height: '100%' }} contentFit="cover" />
            </BannerPicture>
            <LabelRow>
              <Label>{t(item.country)}</Label>
              {!!item.withNewBadge && <Badge level="danger" content={t('new_red_dot')} />}
            </LabelRow>
          </Banner>
        ))}
      </Grid>
    </Wrapper>
  );
}
