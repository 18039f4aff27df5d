/**
 * Loads a phone SDK when it is first used, and says what is missing if that fails. A package that throws while it
 * loads ends the app before any `catch` hears of it: where a build may lack one, `load` asks the manifest first.
 */
export function phoneSdk<Sdk>(name: string, load: () => Sdk): () => Sdk {
  let sdk: Sdk | undefined;
  return () => {
    if (sdk !== undefined) return sdk;
    try {
      sdk = load();
      return sdk;
    } catch (cause) {
      throw new Error(`${name} is not linked into this build or not configured: ${String(cause)}`, { cause });
    }
  };
}

const reported = new Set<string>();

/** For reports that nobody waits for: a failure is said once in the log and never reaches the caller. */
export function quietly(report: () => unknown): void {
  const note = (error: unknown) => {
    const message = String(error);
    if (reported.has(message)) return;
    reported.add(message);
    console.warn(message);
  };
  try {
    const result = report();
    if (result instanceof Promise) result.catch(note);
  } catch (error) {
    note(error);
  }
}
