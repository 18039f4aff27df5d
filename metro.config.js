const path = require('node:path');
const {
  withSentryExcludeServerOnlyResolver,
  withSentryFeedbackResolver,
  withSentryResolver,
} = require('@sentry/react-native/metro');
const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./config/readSettings');

const config = getDefaultConfig(__dirname);

// The browser build has the settings written into a package's code, which Metro would go on taking from its cache.
config.cacheVersion = JSON.stringify(readSettings(process.env.APP_ENV ?? 'development'));

// Code runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Another root component in place of the app: the pages that only developers see, such as the kit's gallery.
const rootComponent = process.env.ROOT_COMPONENT;
const cssToStyle = path.resolve(__dirname, 'src/platform/cssToStyle.ts');

// Parts of packages that no screen uses, by the package that brings them along.
const LEFT_OUT = {
  // Its own messages in fifty languages, its compiler, and schemas that come as JSON.
  zod: /\/(locales\/index|compile|from-json-schema)\.js$/,
  // Reading news feeds.
  htmlparser2: /^domutils$/,
  // Which values each style may have, for judging them, and where a style stood in its file.
  'css-tree': /^(mdn-data|source-map)\//,
  // Finding parts of another kind of tree than a drawing's.
  'css-select': /^domutils$/,
};

const isLeftOut = (origin, name) =>
  Object.entries(LEFT_OUT).some(([owner, part]) => origin.includes(`/node_modules/${owner}/`) && part.test(name));

config.resolver.resolveRequest = (context, name, platform) => {
  if (rootComponent && name === '@/app/App') {
    return { type: 'sourceFile', filePath: path.resolve(__dirname, rootComponent) };
  }
  if (name === 'css-to-react-native' && context.originModulePath !== cssToStyle) {
    return { type: 'sourceFile', filePath: cssToStyle };
  }
  if (isLeftOut(context.originModulePath, name)) return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

// Sentry also brings what it has for browsers and servers.
module.exports = withSentryExcludeServerOnlyResolver(
  withSentryFeedbackResolver(withSentryResolver(config, false), false),
);
