import { isProductionBuild } from './manifest';

/** For browser files only: says what a phone does, where a press would seem dead without one. */
export function tellOfPhone(text: string): void {
  if (!isProductionBuild) window.alert(text);
}
