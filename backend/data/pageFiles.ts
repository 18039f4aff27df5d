import type { Sent } from '../db.ts';
import { LOCALES } from '../locales.ts';
import { cruiseLanding, cruiseLines } from './pages/cruisePages.ts';
import { JOURNEYS, journeyPage, journeySettings } from './pages/journeyPages.ts';
import { promotionPages, railPage } from './pages/promotionPages.ts';

/** The files from which the app draws its editors' pages, each by its path behind the host. */
export function createPageFiles(): Sent[] {
  const statics = (path: string, page: object): Sent => ({ id: `cdn/static/${path}.json`, ...page });
  return [
    // Nobody has written the Japanese page yet.
    ...LOCALES.filter((locale) => locale !== 'ja-jp').map((locale) =>
      statics(`cruiseIndex-page/${locale}/cruise`, cruiseLanding(locale)),
    ),
    ...LOCALES.map((locale) => statics(`cruiseLine-page/${locale}/cruise`, cruiseLines(locale))),
    ...Object.entries(JOURNEYS).flatMap(([key, journey]): Sent[] => [
      { id: `s3/journey-page/${key}.json`, ...journeyPage(journey) },
      statics(`journey-page/${key}`, journeySettings(key)),
    ]),
    ...promotionPages().map(([name, page]) => statics(`package-page/${name}`, page)),
    { id: 's3/package-page/thsr-index.json', ...railPage() },
  ];
}
