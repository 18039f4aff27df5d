import { z } from 'zod';

import type { MessageKey } from '@/core/locale';
import { COUNTRY_TW, isEmailValid, isEnglish, isValidTWID, isValidUBN } from '@/core/utils';
import { COUPON_TYPE } from '@/data/rules/coupons';
import { THSR_UPSELLING_POLICY_TYPE, TICKET_TYPE, TICKET_TYPE_WITH_FREE_CHILD } from '@/data/rules/rail';
import { phoneValidateByCountryId } from '@/ui/form/phoneValidators';

// Rules answer with keys of the catalogue, which the fields translate.

export const CONSUMER_FIELD_KEY_BASE = 'contactInfo.consumer';
export const PASSENGER_FIELD_KEY_BASE = 'contactInfo.passengers';
export const RECEIPT_FIELD_KEY_BASE = 'bookingInfo.receipt';
export const POLICY_TERMS_FIELD_KEY_BASE = 'bookingInfo.policyTerms';
export const COUPON_FIELD_KEY_BASE = 'bookingInfo.coupon';

const message = (key: MessageKey) => key;
const REQUIRED = message('payment.form_wording.required_field');

export const noEmptyStringSchema = z.string(REQUIRED).min(1, REQUIRED);

export const emailSchema = noEmptyStringSchema.refine(isEmailValid, message('check.form_wording.email_format_error'));

export const phoneNumberSchema = z
  .object({
    countryId: z.number(),
    countryIsoCode: z.string(),
    phoneCountryCode: z.string(),
    number: noEmptyStringSchema,
  })
  .refine(
    ({ countryId, number }) => phoneValidateByCountryId(String(countryId), number),
    message('alert.wording.input_valid_number'),
  );

export const ticketTypeSchema = z.enum(TICKET_TYPE_WITH_FREE_CHILD);

const absent = z.undefined().optional();

/** Named as on the national id. */
export const baseTWPassengerSchema = z.object({
  isTW: z.literal(true),
  countryIsoCode: z.literal(COUNTRY_TW),
  firstName: noEmptyStringSchema,
  lastName: noEmptyStringSchema,
  personalId: noEmptyStringSchema.refine(isValidTWID, message('activity_customer_info_page_err_msg_type')),
  firstNameEn: absent,
  lastNameEn: absent,
  passportId: absent,
});

/** Named as in the passport. */
export const baseForeignPassengerSchema = z.object({
  isTW: z.literal(false),
  countryIsoCode: z.string().refine((code) => code !== COUNTRY_TW),
  firstName: absent,
  lastName: absent,
  personalId: absent,
  firstNameEn: noEmptyStringSchema.refine(isEnglish, message('alert.wording.input_en_first_name')),
  lastNameEn: noEmptyStringSchema.refine(isEnglish, message('alert.wording.input_en_last_name')),
  passportId: noEmptyStringSchema,
});

const ticketEligibility = z.object({ ticketType: z.enum(TICKET_TYPE) });

const passengerSchema = z.discriminatedUnion('isTW', [
  baseTWPassengerSchema.extend({ ticketEligibility }),
  baseForeignPassengerSchema.extend({ ticketEligibility }),
]);

/** One rail passenger of the form; which names it has depends on the nationality. */
export interface PassengerValues {
  isTW: boolean;
  countryIsoCode: string;
  ticketEligibility: { ticketType: string };
  lastName?: string;
  firstName?: string;
  personalId?: string;
  lastNameEn?: string;
  firstNameEn?: string;
  passportId?: string;
}

/** Where the same number stands more than once. */
function findDuplicates(passengers: readonly unknown[]): [index: number, field: string][] {
  return (['personalId', 'passportId'] as const).flatMap((field) => {
    const numbers = passengers.map((passenger) =>
      String((passenger as Partial<PassengerValues> | null)?.[field] ?? '').trim(),
    );
    return numbers.flatMap((number, index): [number, string][] =>
      number !== '' && numbers.indexOf(number) !== numbers.lastIndexOf(number) ? [[index, field]] : [],
    );
  });
}

function reportDuplicates(passengers: readonly unknown[], context: z.RefinementCtx) {
  for (const path of findDuplicates(passengers)) {
    context.addIssue({ code: 'custom', path, message: message('check_guest_info_duplicate_identity_id') });
  }
}

export const passengersDuplicateCheckSchema = z.array(z.unknown()).superRefine(reportDuplicates);

const passengersSchema: z.ZodType<PassengerValues[], PassengerValues[]> = z
  .array(passengerSchema)
  .superRefine(reportDuplicates);

const receiptSchema = z.object({ hasUBN: z.boolean(), ubn: z.string().optional() }).superRefine((receipt, context) => {
  const { hasUBN, ubn = '' } = receipt;
  if (!hasUBN || isValidUBN(ubn)) return;
  context.addIssue({
    code: 'custom',
    path: ['ubn'],
    message: ubn === '' ? REQUIRED : message('check.block.inblock_wording.tax_id_no'),
  });
});

const policyTermSchema = z.object({
  name: z.enum(THSR_UPSELLING_POLICY_TYPE),
  checked: z.boolean().refine((isChecked) => isChecked, message('check.error_wording.read_notice')),
});

export const checkFormSchema = z.object({
  contactInfo: z.object({
    consumer: z.object({
      lastName: noEmptyStringSchema,
      firstName: noEmptyStringSchema,
      phoneNumber: phoneNumberSchema,
      email: emailSchema,
    }),
    passengers: passengersSchema,
  }),
  bookingInfo: z.object({
    receipt: receiptSchema,
    policyTerms: z.array(policyTermSchema),
    coupon: z.object({ type: z.enum(COUPON_TYPE), code: z.string().optional() }),
  }),
});

export type CheckFormValues = z.infer<typeof checkFormSchema>;
