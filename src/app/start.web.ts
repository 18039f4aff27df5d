// In a task of its own: an error thrown while the whole script still runs, even one that is caught, makes the browser
// read all of it again.
queueMicrotask(() => require('./register'));
