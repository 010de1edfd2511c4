export * from './appName';
export * from './credentials';
export * from './crypto';
export * from './settings';
export * from './storage';
export { randomUuid as generateUUID } from '@/platform/random';
