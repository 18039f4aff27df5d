const FREE_MAIL_DOMAINS = ['yahoo.com', 'pchome.com.tw', 'naver.com', 'hanmail.net'];

/** Whether the address is at a free service, which likes to take confirmations for spam. Country suffixes count too. */
export const isFreeEmail = (text = ''): boolean => FREE_MAIL_DOMAINS.some((domain) => text.includes(`@${domain}`));
