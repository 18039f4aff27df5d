export type PhoneShape = 'dynamicIsland' | 'notch' | 'plain';

// iPhone model identifiers ("iPhone16,2"). From the 14 Pro on the island is the rule and the notch the exception.
const NOTCHED = new Set(['10,3', '10,6', '14,7', '14,8', '17,5']);
const PLAIN = new Set(['12,8', '14,6']);

export function getPhoneShape(modelId: string | null): PhoneShape {
  const [, major, minor] = modelId?.match(/^iPhone(\d+),(\d+)$/) ?? [];
  if (!major) return 'plain';
  const model = `${major},${minor}`;
  if (NOTCHED.has(model)) return 'notch';
  if (PLAIN.has(model) || Number(major) < 11) return 'plain';
  return Number(major) < 15 ? 'notch' : 'dynamicIsland';
}
