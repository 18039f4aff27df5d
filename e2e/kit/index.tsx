import { registerRootComponent } from 'expo';

import { App } from './Gallery';

// For a bundler that runs already and serves the app: it makes this entry's bundle on demand.
registerRootComponent(App);
