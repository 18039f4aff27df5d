// Only once the whole script has run: an error thrown before that, even one that is caught, makes the browser read all of
// it again.
queueMicrotask(() => require('./register'));
