import { useEffect } from 'react';
import { useWQuery } from '@/core/graphql';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateProfile, type Place } from '@/core/state/slices/profile';
import { GET_CITIES } from '@/libs/ui';
import { useDistricts, useWards } from '../../api/address';

/** Keeps the place whose code is stored, once its list is there. */
const useKeep = (
  level: 'city' | 'district' | 'ward',
  places: readonly Place[] | null | undefined,
  stored: string | null | undefined,
) => {
  const dispatch = useAppDispatch();
  const place = places?.find(({ code }) => code === stored);
  useEffect(() => {
    if (place) dispatch(updateProfile({ [level]: place }));
  }, [dispatch, level, place]);
};

/** The stored address, and the names of its city, district and ward. */
export const useAddressNames = () => {
  const location = useAppSelector(({ user }) => user?.location);
  const profile = useAppSelector((state) => state.profile);
  const { administrative_area, sub_administrative_area, locality } = location ?? {};
  const { data: cities } = useWQuery(GET_CITIES);
  const { data: districts } = useDistricts(administrative_area);
  const { data: wards } = useWards(sub_administrative_area);
  useKeep('city', cities?.get_cities, administrative_area);
  useKeep('district', districts?.get_districts, sub_administrative_area);
  useKeep('ward', wards?.get_wards, locality);
  return {
    address: location?.address ?? '',
    city: profile?.city?.name ?? '',
    district: profile?.district?.name ?? '',
    ward: profile?.ward?.name ?? '',
  };
};
