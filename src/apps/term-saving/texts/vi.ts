import { payment } from './vi/payment';

export default { ...payment } as const;
