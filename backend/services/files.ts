import { Answer, type Call, type Routes } from '../http.ts';

/** Only names that are in the data are served: they come from links, and never reach the disk. */
function pageFile(folder: string) {
  return ({ db, params }: Call) => {
    const file = db.pageFiles.get(`${folder}/${params['*']}`);
    if (!file) return new Answer({ message: 'not found' }, { status: 404 });
    const { id: _, reply: __, ...document } = file;
    return document;
  };
}

export const fileRoutes: Routes = {
  'GET /cdn/static/*': pageFile('cdn/static'),
  'GET /s3/*': pageFile('s3'),
};
