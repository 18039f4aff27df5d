import { envConfig } from '@/core/config';

/** Whether the address is at a free service, which likes to take confirmations for spam. Country suffixes count too. */
export const isFreeEmail = (text = ''): boolean =>
  envConfig.FREE_MAIL_DOMAINS.some((domain) => text.includes(`@${domain}`));
