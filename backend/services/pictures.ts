import { Answer, type Routes } from '../http.ts';
import { draw } from '../pictures.ts';

const LONG = 'public, max-age=86400';

function picture(path: string): Answer {
  // One address always fails, to show what a missing picture looks like.
  if (path.includes('missing')) return new Answer({ message: 'not found' }, { status: 404 });
  return new Answer(draw(path), { headers: { 'content-type': 'image/svg+xml', 'cache-control': LONG } });
}

export const picturesRoutes: Routes = {
  'GET /cdn/img/*': ({ params }) => picture(params['*']!),
};
