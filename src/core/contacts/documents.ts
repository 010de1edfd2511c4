import { appGraphql, type ResultOf } from '../graphql';

export const CREATE_USER_CONTACT = appGraphql(`
  mutation create_user_contacts($input: CreateUserContactsInput) {
    create_user_contacts(input: $input) {
      status
      message
    }
  }
`);

export const GET_USER_CONTACTS = appGraphql(`
  query get_user_contacts($input: GetMaveloUsersFromUserContactsInput) {
    get_user_contacts(input: $input) {
      total
      docs {
        contact_name
        contact_phone
        contact_referral_code
        is_mavelo_user
        avatar
      }
    }
  }
`);

/** Somebody in the phone book, as the server knows them. */
export type UserContact = NonNullable<
  NonNullable<ResultOf<typeof GET_USER_CONTACTS>['get_user_contacts']>['docs']
>[number];
