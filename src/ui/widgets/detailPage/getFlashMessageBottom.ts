type Place = { activeTab: string; isIphoneX: () => boolean };

/** How far above the bottom edge a page's floating messages lie. */
export function getFlashMessageBottom({ activeTab, isIphoneX }: Place): number {
  return (activeTab === 'RoomType' ? 0 : 56) + (isIphoneX() ? 50 : 16);
}
