import { envConfig } from '@/core/config';
import { BNB_TYPE, getBnbTypeFlags } from '@/core/utils';

/** The survey form for guests who are not satisfied with a list of such products. */
export function surveyKeyHandler(bnbTypeId: number): string {
  const { isTHSRBnb, isCruise } = getBnbTypeFlags(bnbTypeId);
  if (isTHSRBnb) return envConfig.SURVEY_THSR_URL;
  if (isCruise) return envConfig.SURVEY_CRUISE_URL;
  return bnbTypeId === BNB_TYPE.BNB ? envConfig.SURVEY_BNB_URL : envConfig.SURVEY_GENERAL_URL;
}
