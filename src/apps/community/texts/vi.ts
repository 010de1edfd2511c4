import { assistant } from './vi/assistant';
import { community } from './vi/community';
import { notifications } from './vi/notifications';

export default { ...notifications, ...community, ...assistant } as const;
