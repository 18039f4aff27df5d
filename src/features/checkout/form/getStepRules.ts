import type { CheckCustomerInfo } from '@/data/rules/customerFields';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import type { CheckStep } from './checkSteps';
import type { CheckFacts } from './getCheckFacts';
import { getTicketCount } from './getInitialValues';
import {
  handleCheckCustomerPoliciesValidator,
  handleContactInformationValidator,
  handleCustomQuestionsValidator,
  handleDropOffLocationValidator,
  handleGetConsumerValidator,
  handleGetGuestValidator,
  handleHalcyraGuestValidator,
  handlePickUpLocationValidator,
  handleTHSRHolidayValidator,
  handleTourGuideLanguageValidator,
} from './travellerRules';
import { CHECK_FORM_SCHEMAS, handleConsumerInfoCheckedValidator, type RuleTable } from './validation';

/** The rules that a step's answers must meet. The second step judges those of the first again. */
export function getStepRules({
  step,
  facts: { isActivity, isCheckCustomer, isHalcyra, isRtx, isTHSRBnb, peopleCount },
  params: { roomCount = 1, thsrInfo },
  checkCustomerInfo,
  hasCustomerFields,
}: {
  step: CheckStep;
  facts: CheckFacts;
  params: Pick<CheckRouteParams, 'roomCount' | 'thsrInfo'>;
  checkCustomerInfo: CheckCustomerInfo;
  hasCustomerFields: boolean;
}): RuleTable {
  const isLastStep = step === 'checkinInfo';
  if (isLastStep && isRtx) return CHECK_FORM_SCHEMAS.checkinInfoWithRtx;

  const rules = CHECK_FORM_SCHEMAS[step];
  if (isActivity) {
    return {
      ...rules,
      ...(isCheckCustomer
        ? getCustomerRules(checkCustomerInfo, peopleCount, isLastStep)
        : handleGetConsumerValidator(peopleCount)),
      ...(isLastStep && (!isCheckCustomer || hasCustomerFields) && handleConsumerInfoCheckedValidator()),
    };
  }
  if (isHalcyra) return { ...rules, ...handleHalcyraGuestValidator(roomCount) };
  if (isTHSRBnb) {
    const outboundDate = thsrInfo?.itinerary.outbound?.departureDate;
    return { ...rules, ...handleTHSRHolidayValidator({ ticketCount: getTicketCount(thsrInfo), outboundDate }) };
  }
  return rules;
}

function getCustomerRules(info: CheckCustomerInfo, totalCount: number, isLastStep: boolean): RuleTable {
  const { guestCustomQuestionsField, customQuestionsField, checkCustomerPoliciesField } = info;
  return {
    ...((info.showCheckCustomerGuest || info.showCheckCustomerGuestCustomQuestions) &&
      handleGetGuestValidator({ totalCount, guestCustomQuestionsField, fieldVisibility: info })),
    ...(info.showContactInformation && handleContactInformationValidator()),
    ...(info.showTourGuideLanguage && handleTourGuideLanguageValidator()),
    ...(info.showPickUpLocation && handlePickUpLocationValidator(info.pickUpLocationField?.options)),
    ...(info.showDropOffLocation && handleDropOffLocationValidator(info.dropOffLocationField?.options)),
    ...(info.showCustomQuestions && handleCustomQuestionsValidator(customQuestionsField?.options)),
    ...(info.showCheckCustomerPolicies &&
      isLastStep &&
      handleCheckCustomerPoliciesValidator(checkCustomerPoliciesField?.options)),
  };
}
