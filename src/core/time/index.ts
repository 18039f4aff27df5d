export * from './countNights';
export * from './days';
export * from './formats';
export * from './laterToday';
export { DEVICE_TIME_ZONE, getTimezoneOffsetMinutes } from './zones';
