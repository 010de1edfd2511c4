import { backdrop } from '../icons/base/backdrop';

export const FloatingBackground = backdrop(342, 90, 'blue');
