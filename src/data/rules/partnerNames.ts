// The stand-in back end reads these marks too, so this file imports nothing.

/** Whose stay it is, by the mark that the server puts on stays, orders and previews. */
export const PARTNER_NAME_HASH = {
  Traiwan: '4653d621b43ed53f642e11c750d72daf',
  YunXhangGui: '314a9e82bdffe3a10ba48a533bf7f4b5',
  OwlTing: 'd37c27612035729bffa6b878429b2b05',
  Surehigh: '8446f00dd81f27cbc23b7bd3bc5eedf4',
  MyAllocator: '94afb252abf55d5b056e99550da6d27e',
  Airhost: '93532ad3822ddb8726915c47a9dd2bf6',
  Neppan: '144a50eaa1e9af3bcc33a9be038bfc10',
  Temairazu: 'f33ec5be52d5f7b5d747b70dae85da83',
  MetroEngines: 'eea86f967a604e851c7ae55e1b6a878f',
  Ostay: '392baf08e9c6f6c4e1068013fd016aa3',
  AirXpress: 'cce97524f72ed645a678e9eca6603637',
  'QA-Channel': '082512e3ffc18cff84f5b6fd3b863b11',
  Rakuten: '279d8b6db6a9fc2982f2e84b58ece64d',
  KaguAruoo: '1064caf71a9ffec513c385010c6efe42',
  HoteliersGuru: '4ad7c1cab01a0eb9cdf0609541d0b19f',
  Athena: 'a396039baefb9db906960a5b389c63e5',
  ezeetech: '22725dc502d1684e0bfa07c73ea4fb6a',
  'QA-Fail': '777762f65e42669f6490ad4544a5e32b',
  SiteMinder: '4f84277b843996e8a10717809e8cf86d',
  HotelStory: 'abd41ad80e6805afe3b08237359643d0',
  Beds24: 'e22efb6b1964ecd9a059a50cc41d20a9',
  RTX: '19def7c1c28548bbcb023e68a426a7cf',
  OhMyHotel: '12e7ff0964620b42ec5f2c09804c867a',
  'TL-Lincoln': '693f2b802c532846b84490c70d1d1e2a',
  Halcyra: '96ad34458782965b4cf84e5e39018778',
  Usimsa: '1178144bec189bfde4f750ab476a3641',
} as const;

/** Whose rate plan it is, where a partner sells for several. */
export const PARTNER_VENDOR_NAME_HASH = {
  Expedia: 'b3d8ba77589319eeb9286f74abd434dc',
  JTB: '2ecfc505997fbc37f520c4664606155a',
} as const;
