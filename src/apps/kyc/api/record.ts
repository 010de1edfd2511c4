import { useCallback } from 'react';
import { appGraphql, client, EndPointContext, sendOnce, useWMutation } from '@/core/graphql';
import { getKYCState } from '@/core/session';
import { store, updateUserInfo } from '@/core/state';
import type { KYCState } from '@/core/state/slices/kyc';
import { madeCorrections } from '../logic/compareChange';
import { splitName } from '../logic/splitName';

const SENT = { context: { endPoint: EndPointContext.APP }, fetchPolicy: 'no-cache' } as const;

const GET_KYC_DETAIL = appGraphql(`
  query me {
    me {
      kyc {
        status
        full_name
        birthday
        passport_issue_date
        passport_issue_place
        document_type
        gender
        document_number
        idcard_issue_date
        idcard_expire_date
        manual_review
        idcard_issue_place
        address
        idcard_back_page
        idcard_front_page
        type
      }
    }
  }
`);

/** Gives the function that reads what the server keeps of the customer's identity, and answers whether it could. */
export const useRefreshKYCDetail = () =>
  useCallback(async () => {
    try {
      const { data } = await client.query({ query: GET_KYC_DETAIL, ...SENT });
      const kyc = data?.me?.kyc;
      if (kyc) store.dispatch(updateUserInfo({ kyc }));
      return !!kyc;
    } catch {
      // What was read earlier stays.
      return false;
    }
  }, []);

export const REQUEST_MANUAL_REVIEW = appGraphql(`
  mutation {
    request_manual_review {
      kyc {
        manual_review
      }
      errorCode
      errorMessage
    }
  }
`);

/** Puts the identity check before a person. */
const UPDATE_KYC = appGraphql(`
  mutation updateKYC(
    $type: String
    $phone: String
    $date: String
    $selfie: String
    $selfieLeft: String
    $selfieRight: String
    $firstName: String
    $lastName: String
    $address: String
    $countryResidence: String
    $passportDataPage: String
    $addressCountry: String
    $gender: String
    $idcard_back_page: String
    $idcard_front_page: String
    $document_type: String
  ) {
    update_my_kyc(
      input: {
        type: $type
        phone: $phone
        date: $date
        selfie: $selfie
        selfie_left: $selfieLeft
        selfie_right: $selfieRight
        first_name: $firstName
        last_name: $lastName
        address: $address
        country_residence: $countryResidence
        passport_data_page: $passportDataPage
        address_country: $addressCountry
        gender: $gender
        idcard_front_page: $idcard_front_page
        idcard_back_page: $idcard_back_page
        document_type: $document_type
      }
    ) {
      id
      first_name
      last_name
      country_residence
      gender
      passport_data_page
      selfie
      status
      type
      date
      address
      address_country
      last_review {
        basic_info_status
        basic_info_reason
        passport_data_page_status
        passport_data_page_reason
        selfie_status
        selfie_reason
        reject_reason
      }
    }
  }
`);

interface FullName {
  firstName: string;
  lastName: string;
}

const forReview = (kyc: KYCState, name: FullName, gender = '') => ({
  type: 'online',
  ...name,
  gender,
  selfie: kyc.uploadedSelfiePath,
  selfieLeft: kyc.uploadedSelfieLeftPath,
  selfieRight: kyc.uploadedSelfieRightPath,
  countryResidence: 'VN',
  document_type: kyc.document_type?.toUpperCase() ?? '',
  passportDataPage: kyc.uploadedFrontImagePath ?? '',
  idcard_front_page: kyc.uploadedFrontImagePath ?? '',
  idcard_back_page: kyc.uploadedBackImagePath ?? '',
});

/** After a lost answer the customer's record tells whether people look at the check. */
const findReview = async () => {
  await getKYCState();
  return store.getState().user?.kyc?.status === 'pending';
};

/**
 * Gives the function that sends the check as it stands to the people who review it, with the customer's corrections,
 * and under another name when one is given. It rejects unless the server has taken it.
 */
export const useSendForReview = () => {
  const [updateKYC, { loading }] = useWMutation(UPDATE_KYC);
  const sendForReview = useCallback(
    async (name?: FullName) => {
      const { kyc } = store.getState();
      const { full_name, gender } = { ...kyc, ...madeCorrections(kyc) };
      const variables = forReview(kyc, name ?? splitName(full_name), gender);
      const { answer, refusal } = await sendOnce(
        async (context) => !!(await updateKYC({ variables, context })).data,
        findReview,
      );
      if (!answer) throw refusal ?? new Error('nobody knows whether the check is under review');
    },
    [updateKYC],
  );
  return [sendForReview, { loading }] as const;
};
