/** Before the number of a day, in its title and on its tab. */
export const DAY_TITLE = 'DAY';

export const CIRCLE_WIDTH = 20;
/** Between a day's circle and the dashed line below it. */
export const LINE_MARGIN = 4;
export const LINE_WIDTH = 1;

export const getDayLabel = (index: number): string => `${DAY_TITLE} ${index + 1}`;
