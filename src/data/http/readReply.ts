import type { ApiError, ApiResponse } from './apiError';

type List<Entry = unknown> = readonly Entry[];

type RequiredKey<Value> = { [Key in keyof Value]-?: undefined extends Value[Key] ? never : Key }[keyof Value];

/** A list can be empty, and so can a record that promises nothing but what can be empty. */
type CanBeEmpty<Value> = [Value] extends [List]
  ? true
  : [Value] extends [object]
    ? string extends keyof Value
      ? true
      : false extends { [Key in keyof Value]: CanBeEmpty<Value[Key]> }[RequiredKey<Value>]
        ? false
        : true
    : false;

type HasBlank<Value> =
  Value extends List<infer Entry>
    ? Entry extends List
      ? true
      : HasBlank<Entry>
    : Value extends object
      ? [keyof Promised<Value>] extends [never]
        ? false
        : true
      : false;

type BlankKey<Key extends string, Value> = string extends Key
  ? never
  : CanBeEmpty<Value> extends true
    ? Key
    : true extends HasBlank<Value>
      ? `${Key}${undefined extends Value ? '?' : '!'}`
      : never;

type Promised<Value> = { [Key in keyof Value & string as BlankKey<Key, Value[Key]>]: Blank<NonNullable<Value[Key]>> };

type Needed<Value> = { [Key in RequiredKey<Value> & string as `${Key}!`]?: Blank<Value[Key]> };

/**
 * Every list that a reply's type promises, drawn as an empty reply, so that the compiler misses the one forgotten:
 * `{ rooms: [{ ratePlans: [] }], 'tour?': { days: [] } }`. What it names is empty when the server leaves it out; a name
 * with "?" stays absent then. A name with "!" is a record that can't be done without: a row that lacks it is left out,
 * and a reply that lacks it is the request's failure.
 */
export type Blank<Value> = [Value] extends [List<infer Entry>]
  ? true extends HasBlank<Value>
    ? [Blank<Entry>]
    : [] | [Blank<Entry>]
  : Promised<Value> & Needed<Value>;

// A null `expiredTime` says that no details are collected, an absent one that they are. A null among the
// `moduleOptionIds` is a module left out.
const TELLING_NULLS: ReadonlySet<string> = new Set(['expiredTime', 'moduleOptionIds']);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The servers write null for what a record does not have; the app takes it for absent. */
export function dropNulls(value: unknown): unknown {
  if (Array.isArray(value)) {
    // Numbers, texts and lists may be told by their place, one for each room, so there a gap stays.
    const isOfRecords = value.every((entry) => entry === null || isRecord(entry));
    return (isOfRecords ? value.filter(isRecord) : value).map(dropNulls);
  }
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name, field]) => field !== null || TELLING_NULLS.has(name))
      .map(([name, field]) => [name, TELLING_NULLS.has(name) ? field : dropNulls(field)]),
  );
}

/** Undefined when the value lacks a record that is needed. */
function fillIn(value: unknown, blank: object): unknown {
  if (Array.isArray(blank)) {
    if (!Array.isArray(value)) return [];
    return blank.length === 0 ? value : value.map((entry) => fillIn(entry, blank[0])).filter(Boolean);
  }
  const record = isRecord(value) ? { ...value } : {};
  for (const [key, inner] of Object.entries(blank)) {
    const name = key.replace(/[?!]$/, '');
    if (name === key || name in record) record[name] = fillIn(record[name], inner);
    if (!key.endsWith('?') && record[name] === undefined) return undefined;
  }
  return record;
}

function read(value: unknown, blank: object): unknown {
  const filled = value === null || value === undefined ? undefined : fillIn(value, blank);
  if (filled !== undefined) return filled;
  // The server has answered, so asking again is no use; `response` tells the query cache so.
  const error: ApiError = Object.assign(new Error('Empty Reply'), { response: { status: 200 } });
  throw error;
}

/** Reads a reply as a whole: a file, or an envelope whose `data` may be missing. */
export async function readBody<Body>(request: Promise<unknown>, blank: NoInfer<Blank<Body>>): Promise<Body> {
  return read(await request, blank) as Body;
}

/** Reads an envelope. One without `data` is the request's failure. */
export async function readData<Data>(
  request: Promise<unknown>,
  blank: NoInfer<Blank<Data>>,
): Promise<ApiResponse<Data>> {
  const reply = (await request) as ApiResponse;
  return { ...reply, data: read(reply?.data, blank) as Data };
}
