export * from './documents';
export * from './paths';
export { readRealtimeNode } from '@/platform/realtime';
