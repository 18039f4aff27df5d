/** The app knows a stay's partner by this mark. */
export const PARTNER_HASHES: Record<string, string> = {
  RTX: '19def7c1c28548bbcb023e68a426a7cf',
  'TL-Lincoln': '693f2b802c532846b84490c70d1d1e2a',
  Halcyra: '96ad34458782965b4cf84e5e39018778',
  Usimsa: '1178144bec189bfde4f750ab476a3641',
};

export function partnerHash(partner: string): string {
  return PARTNER_HASHES[partner] ?? '';
}

/** What the partner hotels of one channel want every guest to know. */
export const RTX_NOTICES = {
  cancellationPolicyRemarks: '<p>旺季與連續假期期間，取消政策以訂單所示為準。</p>',
  checkInInstructions: '<ul><li>入住時須出示有效證件與信用卡。</li><li>飯店將收取可退還的押金。</li></ul>',
  hotelFees: [{ name: '度假村服務費', currency: 'TWD', value: 350 }],
};
