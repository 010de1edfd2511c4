export { readLocalNode as readRealtimeNode } from './local/realtime';
