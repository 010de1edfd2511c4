import { contract } from './vi/contract';
import { forgotPassword } from './vi/forgotPassword';
import { newContact } from './vi/newContact';
import { signIn } from './vi/signIn';
import { signUp } from './vi/signUp';
import { welcome } from './vi/welcome';

export default {
  ...welcome,
  ...signIn,
  ...signUp,
  ...forgotPassword,
  ...newContact,
  ...contract,
} as const;
