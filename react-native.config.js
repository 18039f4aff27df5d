// Firebase's packages can't be built into an app without Google's settings. They stay out then, like their build plugins.
const hasFirebase = Boolean(process.env.GOOGLE_SERVICES_JSON && process.env.GOOGLE_SERVICES_PLIST);
const packages = Object.keys(require('./package.json').dependencies);
const firebase = packages.filter((name) => name.startsWith('@react-native-firebase/'));

module.exports = {
  dependencies: hasFirebase
    ? {}
    : Object.fromEntries(firebase.map((name) => [name, { platforms: { ios: null, android: null } }])),
};
