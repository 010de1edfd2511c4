export * from './documents';
export * from './follow';
export { inLanguage } from './inLanguage';
export * from './paths';
export { readRealtimeNode } from '@/platform/realtime';
