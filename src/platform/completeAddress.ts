import { manifestExtra } from './manifest';

// Only development settings have addresses without an origin: on a phone they lead to the machine that runs
// `npm start`, which an Android emulator sees under an address of its own.
export function completeAddress(address: string): string {
  return address.startsWith('/') ? `${manifestExtra.envConfig?.PHONE_ORIGIN ?? ''}${address}` : address;
}
