import { randomUUID } from 'expo-crypto';

/** A random version-4 UUID from the system's secure source. */
export const createUuid = (): string => randomUUID();
