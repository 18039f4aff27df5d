// The bundler can put another root component in the place of this file.
export { RootLayout as App } from './RootLayout';
