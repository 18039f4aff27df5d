const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');

/** Hands in what must run outside the phone, with all of Node: the back end, and a network that reaches it. */
module.exports = class PhoneEnvironment extends NativeEnvironment {
  async setup() {
    await super.setup();
    const { createBackend } = await import('../../backend/app.ts');
    this.global.outside = {
      fetch,
      async startBackend(now) {
        const { app } = createBackend({ now });
        // The app may keep this thread for longer than an idle connection lives.
        app.addHook('onRequest', async (_request, reply) => void reply.header('connection', 'close'));
        return { origin: await app.listen({ port: 0, host: '127.0.0.1' }), stop: () => app.close() };
      },
    };
  }
};
