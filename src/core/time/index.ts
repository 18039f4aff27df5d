export * from './countNights';
export * from './days';
export * from './formats';
export { DEVICE_TIME_ZONE, getTimezoneOffsetMinutes } from './zones';
