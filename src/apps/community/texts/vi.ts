import { notifications } from './vi/notifications';

export default { ...notifications } as const;
