import alerts from './vi/alerts';
import lists from './vi/lists';

export default { stock: { ...alerts, ...lists } } as const;
