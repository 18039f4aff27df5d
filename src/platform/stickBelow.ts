import type { HostInstance } from 'react-native';

/** Makes a sticky header that reaches up behind the page's own header stop below it. A phone does so by itself. */
export function stickBelow(_header: HostInstance | null, _pageHeaderHeight: number): void {}
