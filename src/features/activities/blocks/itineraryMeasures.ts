/** Before the number of a day, in its title and on its tab. */
export const DAY_TITLE = 'DAY';

export const CIRCLE_WIDTH = 20;
/** Between a day's circle and the dashed line below it. */
export const LINE_MARGIN = 4;
export const LINE_WIDTH = 1;

/** What the overview picture and the pictures of the days leave free beside them. */
export const OVERVIEW_IMAGE_OCCUPIED_SPACE = 32;
export const DAILY_IMAGE_OCCUPIED_SPACE = 68;

export const getDayLabel = (index: number): string => `${DAY_TITLE} ${index + 1}`;
