function getOrigins(address: string): string[] {
  try {
    const { origin } = new URL(address);
    // Pages without a host all share this one.
    return origin === 'null' ? [] : [origin];
  } catch {
    return [];
  }
}

/** Whether an address has the origin of one of those trusted. Without a list every address is trusted. */
export function isTrusted(address: string, trustedAddresses?: string[]): boolean {
  const [origin] = getOrigins(address);
  return !trustedAddresses || trustedAddresses.flatMap(getOrigins).some((trusted) => trusted === origin);
}

/** The page may change while a script is on its way to it, so the script looks for itself. No page can fake `location`. */
export function guardScript(script: string, trustedAddresses?: string[]): string {
  if (!trustedAddresses) return script;
  const checks = trustedAddresses.flatMap(getOrigins).map((origin) => `location.origin === ${JSON.stringify(origin)}`);
  return `if (${checks.join(' || ') || 'false'}) { ${script} }`;
}
