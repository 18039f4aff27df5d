/** Draws the alerts of `showAlert` where the system does not. Stands once, at the root. */
export function AlertHost(): React.ReactNode {
  return null;
}
