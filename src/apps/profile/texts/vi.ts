import { address } from './vi/address';
import { bank } from './vi/bank';
import { contact } from './vi/contact';
import { feedback } from './vi/feedback';
import { menu } from './vi/menu';
import { profile } from './vi/profile';
import { withdrawConditions } from './vi/withdrawConditions';

export default {
  ...menu,
  ...profile,
  ...feedback,
  ...address,
  ...contact,
  ...bank,
  ...withdrawConditions,
} as const;
