/**
 * Uses the browser's blocking prompt: cancelling gives null and skips `onSubmit`, while an empty
 * entry is still submitted.
 */
export const promptText: typeof import('./promptText').promptText = (title, message, onSubmit) => {
  const text = window.prompt(`${title}\n${message}`);
  if (text !== null) onSubmit(text);
};
