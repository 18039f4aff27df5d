import { manifestExtra } from './manifest';
import { phoneSdk } from './phoneSdk';

/** One of Firebase's packages. A build without Google's settings lacks their native halves, so it loads none of them. */
export function firebaseSdk<Sdk>(name: string, load: () => Sdk): () => Sdk {
  return phoneSdk(name, () => {
    if (!manifestExtra.hasFirebase) throw new Error('no settings from Google');
    return load();
  });
}
