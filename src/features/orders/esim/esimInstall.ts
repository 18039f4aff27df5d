import { envConfig, isIOS } from '@/core/config';
import type { ESimVoucher } from '@/data/http';
import { deviceInfo } from '@/platform/deviceInfo';

const FIRST_VERSION = 17.5;

/** The address by which an iPhone installs an eSIM without a code to scan. */
export function generateESIMUniversalLink({ smdp, activationCode }: NonNullable<ESimVoucher['ios']>): string {
  if (!smdp || !activationCode) throw new Error('Missing required eSIM data: smdp or activationCode');
  return `${envConfig.ESIM_SETUP_URL}?carddata=${encodeURIComponent(`LPA:1$${smdp}$${activationCode}`)}`;
}

export const checkESIMInstallSupport = (): boolean =>
  isIOS && Number.parseFloat(deviceInfo.getSystemVersion()) >= FIRST_VERSION;
