export * from './countNights';
export * from './days';
export * from './formats';
