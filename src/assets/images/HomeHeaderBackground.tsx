import { backdrop } from '../icons/base/backdrop';

export const HomeHeaderBackground = backdrop(390, 220, 'night');
