/** The address of a notice, made to know the member; undefined when it is no whole address. */
export function withMember(link: string | undefined, memberToken: string | null): string | undefined {
  if (!link || !URL.canParse(link)) return undefined;
  const address = new URL(link);
  address.searchParams.set('memberToken', memberToken ?? '');
  address.searchParams.set('app', 'true');
  return address.href;
}
