const ROWS_A_SURVEY = 20;
/** The survey's place among each twenty results. */
const SURVEY_AFTER = 18;

/** Whether the survey stands after the result at `place`, counted from 1. A short list has it at its end. */
export const hasSurveyAfter = (place: number, count: number): boolean =>
  place % ROWS_A_SURVEY === SURVEY_AFTER || (place === count && place < SURVEY_AFTER);
