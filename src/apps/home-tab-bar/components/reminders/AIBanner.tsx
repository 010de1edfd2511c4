import type { BoxProps } from '@/libs/ui';

export const AIBanner = (_layout: BoxProps) => null;
