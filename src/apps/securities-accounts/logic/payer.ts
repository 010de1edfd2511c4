import { foldText } from '@/core/utils';

/** A name as banks print it: in capitals, without marks. */
export const convertToUnSign = (name: string) => foldText(name).replaceAll('đ', 'd').toUpperCase();
