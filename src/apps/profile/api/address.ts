import { appGraphql, useWMutation, useWQuery } from '@/core/graphql';
import { showFailure } from '@/core/toast';

const GET_DISTRICTS = appGraphql(`
  query get_districts($city_code: String) {
    get_districts(input: { city_code: $city_code }) {
      name
      slug
      type
      name_with_type
      code
    }
  }
`);

const GET_WARDS = appGraphql(`
  query get_wards($district_code: String) {
    get_wards(input: { district_code: $district_code }) {
      name
      slug
      type
      name_with_type
      code
    }
  }
`);

const UPDATE_ADDRESS_INFO = appGraphql(`
  mutation (
    $administrativeArea: String
    $subAdministrativeArea: String
    $locality: String
    $address: String
  ) {
    update_my_address(
      input: {
        address: $address
        locality: $locality
        administrative_area: $administrativeArea
        sub_administrative_area: $subAdministrativeArea
      }
    ) {
      id
    }
  }
`);

export const useDistricts = (city_code?: string | null) =>
  useWQuery(GET_DISTRICTS, { variables: { city_code }, skip: !city_code });

export const useWards = (district_code?: string | null) =>
  useWQuery(GET_WARDS, { variables: { district_code }, skip: !district_code });

export const useUpdateAddress = () => useWMutation(UPDATE_ADDRESS_INFO, { onError: showFailure })[0];
