import { contract } from './vi/contract';
import { forgotPassword } from './vi/forgotPassword';
import { menu } from './vi/menu';
import { signIn } from './vi/signIn';
import { signUp } from './vi/signUp';
import { welcome } from './vi/welcome';

export default { ...welcome, ...signIn, ...signUp, ...forgotPassword, ...menu, ...contract } as const;
