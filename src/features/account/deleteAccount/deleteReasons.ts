import type { MessageKey } from '@/core/locale';

export const DELETE_REASON_TYPES = { DONT_WANT_TO_USE: 1, DONT_WANT_TO_RECEIVE_MESSAGE: 2, OTHERS: 3 } as const;

export type DeleteReasonType = (typeof DELETE_REASON_TYPES)[keyof typeof DELETE_REASON_TYPES];

export const MAX_LENGTH = 200;

export function getSuggestionError(suggestion: string): MessageKey | null {
  return suggestion.trim().length > MAX_LENGTH ? 'common_word_count_exceed_error' : null;
}

/** Only another reason than the offered ones has to be told. */
export function getReasonError(deleteType: DeleteReasonType | null, deleteReason: string): MessageKey | null {
  if (deleteType !== DELETE_REASON_TYPES.OTHERS) return null;
  return deleteReason.trim() === '' ? 'common_blank' : getSuggestionError(deleteReason);
}
