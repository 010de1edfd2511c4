import { appGraphql, useLazyWQuery } from '@/core/graphql';

const GET_PHONE_REGISTERED = appGraphql(`
  query get_mavelo_users_from_contacts($input: GetMaveloUserFromUserContactInput) {
    get_mavelo_users_from_contacts(input: $input) {
      phone
      referral_code
    }
  }
`);

/** Tells which phone numbers belong to customers. Only the numbers leave the phone, never a name. */
export const usePhoneRegistered = () => {
  const [getPhoneRegistered] = useLazyWQuery(GET_PHONE_REGISTERED);
  const checkRegisteredPhones = async (phones: string[]) => {
    const userContacts = phones.map((phone) => ({ phone, name: '' }));
    const { data } = await getPhoneRegistered({ variables: { input: { userContacts } } });
    return data && (data.get_mavelo_users_from_contacts ?? []);
  };
  return { getPhoneRegistered, checkRegisteredPhones };
};
