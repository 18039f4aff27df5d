import { CDN_URL, envConfig, getBuildNumber, getOs, getVersion } from '@/core/config';
import { getAffiliateId } from '@/core/tracking';
import { wait } from '@/core/utils';
import { getMemberToken } from '@/data/memberToken';
import { type ApiError, isGatewayStatus } from './apiError';
import { dropNulls } from './readReply';

export type BaseKey = 'api-url' | 'web-api-url' | 's3-url';

export interface RequestOptions {
  method?: string;
  body?: string;
  headers?: Record<string, string>;
  /** Milliseconds; 0 waits without a limit. */
  timeout?: number;
}

export type Query = object;

/** For answers that hold for this moment only: prices, coupons, stock. */
export const NO_CACHE: RequestOptions = { headers: { 'cache-control': 'no-cache' } };

const DEFAULT_TIMEOUT_MS = 30_000;
const MOCK_DELAY_MS = 100;
const JSON_HEADERS = { 'Content-Type': 'application/json' };

const baseUrls: Record<BaseKey, string> = {
  'api-url': envConfig.API_URL,
  'web-api-url': envConfig.WEB_API_URL,
  's3-url': envConfig.S3_API_URL,
};

/** Replies to answer with during development: a pattern of the address to the reply's body. */
export const mockResponses: Record<string, unknown> = {};

export function getMockResponse(url: string): unknown {
  const address = url.replace(/^https?:\/\/[^/]+\/api\//, '');
  const pattern = Object.keys(mockResponses).find((key) => new RegExp(key).test(address));
  return pattern === undefined ? null : mockResponses[pattern];
}

// Anyone's link can set the affiliate id, and a header that can't be sent fails every request.
const SENDABLE_ID = /^[ -~]{1,64}$/;

export async function getDefaultHeaders(): Promise<Record<string, string>> {
  const affiliateId = String((await getAffiliateId().catch(() => null)) || '');
  return {
    'x-app-platform': platformName,
    'x-app-version': getVersion(),
    'x-app-build': getBuildNumber(),
    'x-aff-id': SENDABLE_ID.test(affiliateId) ? affiliateId : '',
    'x-member-token': await getMemberToken(),
  };
}

const platformName = getOs();

export function toQueryString(query?: Query | null): string {
  return Object.entries(query ?? {})
    .filter(([, value]) => value !== undefined && value !== null)
    .flatMap(([key, value]) =>
      Array.isArray(value)
        ? value.map((item) => `${key}[]=${encodeURIComponent(String(item))}`)
        : [`${key}=${encodeURIComponent(String(value))}`],
    )
    .join('&');
}

export function toUrl(path: string, query?: Query | null, base: BaseKey = 'api-url'): string {
  const queryText = toQueryString(query);
  const address = /^https?:\/\//.test(path) ? path : `${baseUrls[base]}${path}`;
  return queryText === '' ? address : `${address}?${queryText}`;
}

const OWN_SERVICES = [
  envConfig.API_URL,
  envConfig.WEB_API_URL,
  envConfig.S3_API_URL,
  envConfig.PAYMENT_API_URL,
  envConfig.ZORVIK_API_URL,
  CDN_URL,
];

export const isOwnOrigin = (origin: string): boolean =>
  OWN_SERVICES.some((service) => parseUrl(service)?.origin === origin);

/** True when the address lies inside one of the agency's own services, which alone may see the member's token. */
export function isOwnService(url: string): boolean {
  const address = parseUrl(url);
  if (!address) return false;
  return OWN_SERVICES.some((service) => {
    const base = service ? parseUrl(service) : null;
    if (!base || base.origin !== address.origin) return false;
    return `${address.pathname}/`.startsWith(`${base.pathname.replace(/\/+$/, '')}/`);
  });
}

function parseUrl(url: string): URL | null {
  try {
    return new URL(url);
  } catch {
    return null;
  }
}

const refusalListeners = new Set<(error: ApiError) => void>();

/** Calls back with every refusal, whoever has asked. Returns its end. */
export function onRefusal(listener: (error: ApiError) => void): () => void {
  refusalListeners.add(listener);
  return () => void refusalListeners.delete(listener);
}

export async function handleResponse(reply: Response): Promise<unknown> {
  if (reply.status >= 200 && reply.status < 300) return dropNulls(await reply.json());
  const error: ApiError = new Error(reply.statusText || `HTTP Status Code ${reply.status}`);
  const body = await reply.json();
  const { status, statusText, ok, headers, url } = reply;
  error.response = { status, statusText, ok, headers, url, ...body };
  error.isServerFault = status >= 500;
  for (const listener of refusalListeners) listener(error);
  throw error;
}

/** An answer can stop in its middle where a line is weak, so it counts as come once all of it is there. */
async function fetchWhole(url: string, request: RequestOptions): Promise<Response> {
  const reply = await fetch(url, request);
  const body = await reply.json();
  return Object.assign(reply, { json: async () => body });
}

export async function fetchWithExtension(url: string, options: RequestOptions = {}): Promise<Response> {
  const { timeout = DEFAULT_TIMEOUT_MS, ...request } = options;
  if (timeout === 0) return fetch(url, request);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(Object.assign(new Error('Fetch Timeout'), { isTimeout: true })), timeout);
  });
  return Promise.race([fetchWhole(url, request), limit]).finally(() => clearTimeout(timer));
}

async function send(url: string, request: RequestOptions, options?: RequestOptions | null): Promise<Response> {
  const defaults = await getDefaultHeaders();
  if (!isOwnService(url)) delete defaults['x-member-token'];
  return fetchWithExtension(url, {
    ...request,
    ...options,
    headers: { ...defaults, ...request.headers, ...options?.headers },
  });
}

function withBody(method: string, body: unknown): RequestOptions {
  return { method, body: JSON.stringify(body), headers: JSON_HEADERS };
}

async function answerOrMock(url: string, answer: () => Promise<unknown>): Promise<unknown> {
  const mock = envConfig.USE_MOCK_API ? getMockResponse(url) : null;
  if (mock === null) return answer();
  await wait(MOCK_DELAY_MS);
  return dropNulls(mock);
}

let msBehindServer = 0;

/** Now, by the server's clock. The phone's own may be wrong. */
export const getServerTime = (): number => Date.now() + msBehindServer;

/** A reply has no type until `readData` or `readBody` has read it. */
export const httpClient = {
  get(path: string, query?: Query | null, options?: RequestOptions | null, base?: BaseKey): Promise<unknown> {
    const url = toUrl(path, query, base);
    return answerOrMock(url, async () => handleResponse(await send(url, { method: 'GET' }, options)));
  },

  post(path: string, body?: unknown, options?: RequestOptions | null, base?: BaseKey): Promise<unknown> {
    const url = toUrl(path, null, base);
    return answerOrMock(url, async () => {
      const reply = await send(url, withBody('POST', body), options);
      // An answer to a GET may come out of the phone's cache, with the time of another day.
      const sentAt = Date.parse(reply.headers.get('date') ?? '');
      if (sentAt) msBehindServer = sentAt - Date.now();
      return handleResponse(reply);
    });
  },

  async put(path: string, body?: unknown, options?: RequestOptions | null, base?: BaseKey): Promise<unknown> {
    return handleResponse(await send(toUrl(path, null, base), withBody('PUT', body), options));
  },

  async delete(path: string, body?: unknown, options?: RequestOptions | null, base?: BaseKey): Promise<unknown> {
    return handleResponse(await send(toUrl(path, null, base), withBody('DELETE', body), options));
  },

  /** For the payment API, whose replies are judged by their own `status_code`, whatever the HTTP status. */
  postWithoutHandleResponse(url: string, body?: unknown, options?: RequestOptions | null): Promise<unknown> {
    const address = toUrl(url);
    return answerOrMock(address, async () => {
      const reply = await send(address, withBody('POST', body), options);
      const answer = dropNulls(await reply.json()) as { status_code?: unknown } | null;
      // A gateway doesn't know how the payment went, so its words must not pass for a refusal.
      if (isGatewayStatus(reply.status) && answer?.status_code === undefined) {
        throw new Error(`HTTP Status Code ${reply.status}`);
      }
      return answer;
    });
  },
};

/** The web API, which answers most calls. Without a base `httpClient` asks the main one. */
export const webApi = {
  get: (path: string, query?: Query | null, options?: RequestOptions | null) =>
    httpClient.get(path, query, options, 'web-api-url'),
  post: (path: string, body?: unknown, options?: RequestOptions | null) =>
    httpClient.post(path, body, options, 'web-api-url'),
  put: (path: string, body?: unknown, options?: RequestOptions | null) =>
    httpClient.put(path, body, options, 'web-api-url'),
  delete: (path: string, body?: unknown, options?: RequestOptions | null) =>
    httpClient.delete(path, body, options, 'web-api-url'),
};
