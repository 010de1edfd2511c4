export * from './documents';
export * from './follow';
export * from './paths';
export { readRealtimeNode } from '@/platform/realtime';
