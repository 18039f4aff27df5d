// One build serves any port: an address without an origin belongs to the page's own.
export const completeAddress: typeof import('./completeAddress').completeAddress = (address) =>
  address.startsWith('/') ? `${globalThis.location?.origin ?? ''}${address}` : address;
