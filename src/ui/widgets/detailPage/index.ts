export * from './blocks.styles';
export { getFlashMessageBottom } from './getFlashMessageBottom';
export { getTabBarStyle } from './getTabBarStyle';
export { StarIconShow } from './StarIconShow';
export { type BlockPosition, type ScrollRecord, scrollspyHandler } from './scrollspyHandler';
export { usePageHeaderAnimation } from './usePageHeaderAnimation';
export { type PageTab, ViewPageTabBar } from './ViewPageTabBar';
export { Label, StyledTouchableOpacity } from './ViewPageTabBar.styles';
