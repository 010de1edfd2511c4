export * from './appName';
export * from './credentials';
export * from './crypto';
export * from './settings';
export * from './storage';
