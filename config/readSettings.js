const shared = require('./shared.json');

const ENVIRONMENTS = {
  development: require('./development.json'),
  preview: require('./preview.json'),
  production: require('./production.json'),
};

/** An environment's own settings laid over the shared ones. Within a value, %{NAME} stands for another setting. */
function readSettings(environment) {
  if (!Object.hasOwn(ENVIRONMENTS, environment)) throw new Error(`There is no environment "${environment}".`);
  const settings = { ...shared, ...ENVIRONMENTS[environment] };

  const fillIn = (text) =>
    text.replace(/%\{(\w+)\}/g, (_, name) => {
      if (typeof settings[name] !== 'string') throw new Error(`"${text}" names ${name}, which is no text in config/.`);
      return fillIn(settings[name]);
    });
  return JSON.parse(JSON.stringify(settings), (_, value) => (typeof value === 'string' ? fillIn(value) : value));
}

module.exports = { readSettings };
