/** What the editors' pages have in common. */
export const picture = (motif: string, name: string) => `/cdn/img/${motif}/${name}/750xauto/picture.svg`;

export const site = (path: string) => `https://www.orvane.test/zh-tw/${path}`;

/** Questions by type, each with its answer in markdown. */
export function faq(title: string, groups: [id: string, name: string, questions: [string, string][]][]) {
  return {
    title,
    types: groups.map(([id, name]) => ({ id, name })),
    questionAndAnswer: groups.flatMap(([typeId, typeName, questions]) =>
      questions.map(([question, answer]) => ({ question, answer, typeId, typeName })),
    ),
  };
}
