import type { BoxProps } from '@/libs/ui';

export const UpdateKycCard = (_layout: BoxProps) => null;
