import { contract } from './vi/contract';
import { forgotPassword } from './vi/forgotPassword';
import { menu } from './vi/menu';
import { phone } from './vi/phone';
import { signIn } from './vi/signIn';
import { signUp } from './vi/signUp';
import { welcome } from './vi/welcome';

export default {
  ...welcome,
  ...signIn,
  ...signUp,
  ...forgotPassword,
  ...menu,
  ...contract,
  ...phone,
} as const;
