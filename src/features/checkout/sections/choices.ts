const SEPARATOR = ',';

/** Several choices are kept as one text. */
export const joinChoices = (choices: string[]): string => choices.join(SEPARATOR);

/** The choices that an answer is made of. One that holds a comma itself stays whole. */
export function splitChoices(answer: string, options: string[]): string[] {
  const longestFirst = [...options].sort((a, b) => b.length - a.length);
  const choices: string[] = [];
  let rest = answer;
  while (rest !== '') {
    const choice =
      longestFirst.find((option) => option !== '' && `${rest}${SEPARATOR}`.startsWith(`${option}${SEPARATOR}`)) ??
      rest.split(SEPARATOR, 1)[0]!;
    choices.push(choice);
    rest = rest.slice(choice.length + SEPARATOR.length);
  }
  return choices;
}
