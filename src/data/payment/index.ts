export { BraintreeBridge } from './BraintreeBridge';
export { type TappayCard, TappayLib } from './TappayLib';
