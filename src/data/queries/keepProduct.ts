import type { QueryKey } from '@tanstack/react-query';

/**
 * For `placeholderData`, with what stands second in the query's key. A page above may switch the language or the currency:
 * until the product has come in the new one, its own page and its checkout would lose the guest's place and answers.
 */
export const keepProduct =
  (id: unknown) =>
  <Product>(known: Product | undefined, query: { queryKey: QueryKey } | undefined): Product | undefined =>
    query?.queryKey[1] === id ? known : undefined;
