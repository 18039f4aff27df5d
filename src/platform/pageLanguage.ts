/** Tells the browser which language the app shows. A phone has no page to say it of. */
export function setPageLanguage(_tag: string): void {}
