const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Another root component in place of the app: the pages that only developers see, such as the kit's gallery.
const rootComponent = process.env.ROOT_COMPONENT;
if (rootComponent) {
  config.resolver.resolveRequest = (context, name, platform) =>
    name === '@/app/App'
      ? { type: 'sourceFile', filePath: path.resolve(__dirname, rootComponent) }
      : context.resolveRequest(context, name, platform);
}

module.exports = config;
