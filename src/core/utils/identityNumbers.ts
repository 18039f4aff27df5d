// Taiwan's numbers end in a check digit.
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVXYWZIO';
const ID_WEIGHTS = [1, 9, 8, 7, 6, 5, 4, 3, 2, 1, 1];
const UBN_WEIGHTS = [1, 2, 1, 2, 1, 2, 4, 1];

const letterCode = (letter: string) => 10 + LETTERS.indexOf(letter);

function passesIdCheck(digits: string): boolean {
  const sum = ID_WEIGHTS.reduce((total, weight, index) => total + weight * Number(digits[index]), 0);
  return sum % 10 === 0;
}

/** The unified business number on company receipts. */
export function isValidUBN(text: string): boolean {
  if (!/^\d{8}$/.test(text)) return false;
  const sum = UBN_WEIGHTS.reduce((total, weight, index) => {
    const product = weight * Number(text[index]);
    return total + Math.floor(product / 10) + (product % 10);
  }, 0);
  // A seventh digit 7 weighs 28, which may count as 10 or as 1.
  return sum % 5 === 0 || (text[6] === '7' && (sum + 1) % 5 === 0);
}

/** A national identity number, or a resident certificate of the new style. */
export function isValidTWID(text: string): boolean {
  if (!/^[A-Z][1289]\d{8}$/.test(text)) return false;
  return passesIdCheck(`${letterCode(text.charAt(0))}${text.slice(1)}`);
}

/** A resident certificate of the old style, or any number that `isValidTWID` accepts. */
export function isValidResidentID(text: string): boolean {
  if (!/^[A-Z][A-D]\d{8}$/.test(text)) return isValidTWID(text);
  return passesIdCheck(`${letterCode(text.charAt(0))}${letterCode(text.charAt(1)) % 10}${text.slice(2)}`);
}
