import type { Translated } from '@/core/texts';
import { contract } from './en/contract';
import { forgotPassword } from './en/forgotPassword';
import { newContact } from './en/newContact';
import { signIn } from './en/signIn';
import { signUp } from './en/signUp';
import { welcome } from './en/welcome';
import type vi from './vi';

export default {
  ...welcome,
  ...signIn,
  ...signUp,
  ...forgotPassword,
  ...newContact,
  ...contract,
} satisfies Translated<typeof vi>;
