import { recordCall } from './recordCall';
import { tellOfPhone } from './tellOfPhone';

export const openStorePage: typeof import('./appReview').openStorePage = async (page) => {
  recordCall('appReview', 'openStorePage', [page]);
  tellOfPhone("A phone opens the app's page in its store.");
};

export const showReviewSheet: typeof import('./appReview').showReviewSheet = async () => {
  recordCall('appReview', 'showReviewSheet');
  return true;
};
