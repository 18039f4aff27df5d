import { envConfig } from '@/core/config';
import { type ApiResponse, type ApiStatus, type Blank, handleResponse, readData } from '@/data/http';

/** What the back end said. No answer, or one that can't be read, says nothing about the member's login. */
export type Answer<Data> =
  // Without `reply` when it holds no data.
  | { kind: 'accepted'; reply: ApiResponse<Data> | undefined }
  | { kind: 'refused'; status: ApiStatus; isServerFault: boolean }
  | { kind: 'unanswered' };

interface AccountRequest {
  body?: object;
  headers?: Record<string, string>;
}

/** Logins and other account requests go out by themselves, without the default headers and without a time limit. */
export async function askWebApi<Data = unknown>(
  method: 'GET' | 'POST',
  path: string,
  { body, headers }: AccountRequest = {},
): Promise<Answer<Data>> {
  try {
    const response = await fetch(`${envConfig.WEB_API_URL}${path}`, {
      method,
      headers: { Accept: 'application/json', ...(body && { 'Content-Type': 'application/json' }), ...headers },
      body: body && JSON.stringify(body),
    });
    if (response.ok) {
      const reply = await readData<Data>(handleResponse(response), {} as Blank<Data>).catch(() => undefined);
      return { kind: 'accepted', reply };
    }
    return { kind: 'refused', status: (await response.json()).status ?? {}, isServerFault: response.status >= 500 };
  } catch {
    return { kind: 'unanswered' };
  }
}
