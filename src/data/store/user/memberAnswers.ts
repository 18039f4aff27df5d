let lastNumber = 0;
let newestChange = 0;
let newestRecord = 0;

/**
 * Called when a request for the member's record goes out. The function it returns says whether the answer is to be taken:
 * an older one may come after a newer one.
 */
export function numberRequest({ isChange = false } = {}): () => boolean {
  const number = ++lastNumber;
  return () => {
    if (number < (isChange ? newestChange : newestRecord)) return false;
    if (isChange) newestChange = number;
    // What was asked while a change was under way may not know of it yet.
    newestRecord = isChange ? ++lastNumber : number;
    return true;
  };
}
