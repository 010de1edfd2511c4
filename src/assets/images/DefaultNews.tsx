import { News } from '../drawings/News';
import { backdrop } from '../icons/base/backdrop';

export const DefaultNews = backdrop(342, 180, 'pale', () => <News x={122} y={42} size={98} />);
