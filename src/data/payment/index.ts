export { APPLE_MERCHANT } from './appleMerchant';
export { BraintreeBridge } from './BraintreeBridge';
export { type TappayCard, TappayLib } from './TappayLib';
