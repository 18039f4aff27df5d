/*
 * Gives each box that names a passenger the message keys of its label and placeholder. The record
 * is typed by the field lists of `passengerValues`, so a field added to one of them does not
 * compile until it has its texts here. The values are keys, not texts, and still have to be
 * translated.
 */
import type { MessageKey } from '@/core/locale';
import type { FOREIGN_FIELDS, TAIWANESE_FIELDS } from './passengerValues';

/**
 * The members of both lists as one union, from `personalId` to `firstNameEn`. `typeof` works on
 * types here, so the type-only import is enough.
 */
export type NameField = (typeof TAIWANESE_FIELDS | typeof FOREIGN_FIELDS)[number];

/** The texts of the boxes that name a passenger. */
export const NAME_FIELDS: Record<NameField, { label: MessageKey; placeholder: MessageKey; hasHint?: boolean }> = {
  personalId: {
    label: 'activity_customer_info_page_guest_info_id_title',
    placeholder: 'check.form_wording.placeholder_fill',
  },
  lastName: {
    label: 'activity_customer_info_page_guest_info_chinese_last_name',
    placeholder: 'activity_customer_info_page_guest_info_chinese_last_name_placeholder',
  },
  firstName: {
    label: 'activity_customer_info_page_guest_info_chinese_first_name',
    placeholder: 'activity_customer_info_page_guest_info_chinese_first_name_placeholder',
  },
  passportId: {
    label: 'activity_customer_info_page_guest_info_passport_number_title',
    placeholder: 'check.form_wording.placeholder_fill',
  },
  lastNameEn: {
    label: 'check_block_guest_info_last_name',
    placeholder: 'check.subtitle.same_as_passport',
    hasHint: true,
  },
  firstNameEn: {
    label: 'check_block_guest_info_first_name',
    placeholder: 'check.subtitle.same_as_passport',
    hasHint: true,
  },
};
