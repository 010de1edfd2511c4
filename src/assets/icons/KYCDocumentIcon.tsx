import { IdCard } from '../drawings/IdCard';
import { picture } from './base/picture';

export const KYCDocumentIcon = picture(72, 48, <IdCard x={5} y={-7} size={62} />);
