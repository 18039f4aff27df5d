export * from './appActions';
export * from './appSlice';
export type * from './appTypes';
export { type BrowsingHistoryEntry, getNearbySpotAndTransportation, type ViewedProduct } from './browsingHistory';
export * from './prevStore';
export * from './travelPixel';
