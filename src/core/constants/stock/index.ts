export * from './codes';
export * from './statuses';
export * from './values';
