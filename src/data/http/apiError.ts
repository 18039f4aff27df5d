/** The envelope of the web and main API. */
export interface ApiResponse<Data = unknown> {
  status: ApiStatus;
  data: Data;
}

export interface ApiStatus {
  code: number | string;
  msg: string;
}

/**
 * What a request fails with. `response` holds the reply's own fields under those of its body, so for an
 * enveloped reply `response.status` is the body's {code, msg}; the HTTP number shows there only without one.
 */
export interface ApiError extends Error {
  response?: { status?: ApiStatus | number; [field: string]: unknown };
  isTimeout?: boolean;
  /** The HTTP status was 500 or more: the server has stumbled, whatever its words. */
  isServerFault?: boolean;
}

/** Whether a gateway has answered in place of the server: it was too busy, or gave up waiting. */
export const isGatewayStatus = (status: unknown): boolean => Number(status) === 429 || Number(status) > 501;

/** The business code of a failed request, as the back end wrote it; undefined for any other failure. */
export function getErrorCode(error: unknown): number | string | undefined {
  const status = (error as ApiError | undefined)?.response?.status;
  return typeof status === 'object' ? status?.code : undefined;
}

/** The message that the back end gave for a failed request. */
export function getErrorMessage(error: unknown): string | undefined {
  const status = (error as ApiError | undefined)?.response?.status;
  return typeof status === 'object' ? status?.msg : undefined;
}
