import { Answer, type Routes } from '../http.ts';
import { draw } from '../pictures.ts';

/** A few pictures fail, to show what the app puts in their place. */
const MISSING = /flat\/64\/AQ|christchurch|property_hot-spring@/;

function picture(path: string): Answer {
  if (MISSING.test(path)) return new Answer({ message: 'not found' }, { status: 404 });
  return new Answer(draw(path), {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
  });
}

export const picturesRoutes: Routes = {
  'GET /cdn/img/*': ({ params }) => picture(params['*']!),
  'GET /cdn/static/flags/flat/64/:file': ({ params }) => picture(`flag/flat/64/${params.file}`),
  'GET /cdn/static/images/index-icons/:file': ({ params }) => picture(`icon/${params.file}`),
  'GET /cdn/static/images/index/webp/*': ({ params }) => picture(`city/${params['*']}`),
  'GET /cdn/static/images/property-page-banner/:file': ({ params }) => picture(`banner/${params.file}`),
  'GET /cdn/static/images/:file': ({ params }) => picture(`plain/${params.file}`),
};
