export interface LoggedRequest {
  at: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

/** The back end of one journey, steered through its control addresses. */
export interface Steering {
  origin: string;
  /** The requests received so far whose path begins with `path`. */
  log(path?: string): Promise<LoggedRequest[]>;
  clearLog(): Promise<void>;
  /** Scripts the next answers of a path. */
  next(answer: Record<string, unknown> & { path: string }): Promise<void>;
  read<T = unknown>(record: string): Promise<T>;
  put(record: string, value: unknown): Promise<void>;
  patch(record: string, value: unknown): Promise<void>;
  remove(record: string): Promise<void>;
}

export function steer(origin: string): Steering {
  const call = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${origin}/__control/${path}`, {
      method,
      ...(body !== undefined && { body: JSON.stringify(body), headers: { 'content-type': 'application/json' } }),
    });
    if (!response.ok) throw new Error(`${method} ${path}: ${await response.text()}`);
    return response.json();
  };
  return {
    origin,
    log: async (path = '') =>
      ((await call('GET', 'log')) as LoggedRequest[]).filter((one) => one.path.startsWith(path)),
    clearLog: () => call('DELETE', 'log'),
    next: (answer) => call('POST', 'next', answer),
    read: (record) => call('GET', `state/${record}`),
    put: (record, value) => call('PUT', `state/${record}`, value),
    patch: (record, value) => call('PATCH', `state/${record}`, value),
    remove: (record) => call('DELETE', `state/${record}`),
  };
}
