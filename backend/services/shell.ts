import { Answer, notFound, type Routes, withReply } from '../http.ts';

/** What the app asks while it starts, whichever screen it opens. */
export const shellRoutes: Routes = {
  'GET /cdn/static/app/:file': ({ db, params }) => {
    if (params.file === 'remote-flags.json') return db.remoteFlags;
    if (/^(dev-)?app-version(-android)?\.json$/.test(params.file!)) return db.versionFile;
    return new Answer({ message: 'not found' }, { status: 404 });
  },

  'GET /web-api/v1/bnbs/:id/type': ({ db, params }) => {
    const record = db.stays.get(params.id) ?? db.products.get(params.id) ?? notFound('CP04001');
    return withReply(record, { type: record.type });
  },

  'GET /outside/location.json': () => ({ country_code: 'TW' }),
  'GET /outside/*': () => new Answer('ok', { headers: { 'content-type': 'text/plain' } }),
};
