export const cookies: typeof import('./cookies').cookies = {
  // A page can reach those only that are not kept for servers.
  read: (address) => (new URL(address, location.href).origin === location.origin ? document.cookie : undefined),
  clear: () => {
    for (const cookie of document.cookie.split(';')) {
      // biome-ignore lint/suspicious/noDocumentCookie: the newer way is missing in some browsers.
      document.cookie = `${cookie.split('=')[0]}=; max-age=0; path=/`;
    }
  },
};
