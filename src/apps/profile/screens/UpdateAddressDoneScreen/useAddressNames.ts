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
  const cities = useWQuery(GET_CITIES);
  const districts = useDistricts(administrative_area);
  const wards = useWards(sub_administrative_area);
  useKeep('city', cities.data?.get_cities, administrative_area);
  useKeep('district', districts.data?.get_districts, sub_administrative_area);
  useKeep('ward', wards.data?.get_wards, locality);
  const unread = [
    !profile?.city && administrative_area && cities,
    !profile?.district && sub_administrative_area && districts,
    !profile?.ward && locality && wards,
  ].filter((read) => !!read && !read.data && !read.loading);
  return {
    /** When a name could not be read. */
    retry: unread.length ? () => unread.forEach((read) => read && void read.refetch()) : undefined,
    address: location?.address ?? '',
    city: profile?.city?.name ?? '',
    district: profile?.district?.name ?? '',
    ward: profile?.ward?.name ?? '',
  };
};
