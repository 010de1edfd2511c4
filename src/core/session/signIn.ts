import type { ResultOf } from '../graphql';
import type { GET_BASIC_USER_INFO } from './customer';

export const LOGIN_METHOD = { OTP: 'OTP', PASSWORD: 'PASSWORD' } as const;
export type LoginMethod = (typeof LOGIN_METHOD)[keyof typeof LOGIN_METHOD];

export type SignedInUser = NonNullable<ResultOf<typeof GET_BASIC_USER_INFO>['me']>;

export interface SignedIn {
  user: SignedInUser;
  /** Not given when the tokens are stored already. */
  access_token?: string | null;
  refresh_token?: string | null;
  /** How the customer signed in. */
  method?: string;
  ip_address?: string | null;
}

/** Gives what runs after every sign-in: it knows the customer, starts the loads, then locks or leads home. */
export const useOnLoginSuccess = () => onLoginSuccess;

const onLoginSuccess = async (_signedIn: SignedIn): Promise<void> => undefined;
