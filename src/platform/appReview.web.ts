import { recordCall } from './recordCall';

export const openStorePage: typeof import('./appReview').openStorePage = async (page) => {
  recordCall('appReview', 'openStorePage', [page]);
};

export const showReviewSheet: typeof import('./appReview').showReviewSheet = async () => {
  recordCall('appReview', 'showReviewSheet');
  return true;
};
