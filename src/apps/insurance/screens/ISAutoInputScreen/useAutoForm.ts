/*
 * Feeds the car insurance input screen: it joins the shared vehicle form with three server lists,
 * for usage purpose, vehicle type and seats, and hands back the props for each. The chosen values
 * live in the 'auto' form of the store, read with useForm and written with updateForm. The lists
 * hang on one another: the purpose is the parent of the types, and the type is the parent of the
 * seats. A list of types or seats that fails leaves its retry here, and the premium then shows as
 * unread instead of loading.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { store } from '@/core/state';
import { updateChangedDefaultAutoInformationInput, type ExtraMetadata } from '@/core/state/slices/insurance';
import { useLogEvent } from '@/core/tracking';
import { dayjs, useLatest } from '@/core/utils';
import { useChoiceSheet } from '@/libs/ui';
import type { Field } from '../../logic/fields';
import { formOf, updateForm, useForm } from '../../logic/kinds';
import {
  findChosen,
  useExtraMetadataList,
  usePolicyPlanExtraInfoList,
} from '../../logic/useExtraMetadataList';
import { useVehicleForm } from '../../logic/useVehicleForm';

const REQUIRED: readonly Field[] = [
  'owner_name',
  'permanent_address',
  'vehicle_brand',
  'chassis_number',
  'email',
];

/** From now on another type brings its first number of seats. */
const change = (changes: Parameters<typeof updateForm>[1]) => {
  // The customer's own choices pass through here. The automatic choice of a purpose calls
  // updateForm directly and so leaves this flag alone.
  store.dispatch(updateChangedDefaultAutoInformationInput(true));
  updateForm('auto', changes);
};

export const useAutoForm = () => {
  const logEvent = useLogEvent();
  const { insurancePlan, type } = useRouteParams('ISAutoInputScreen');
  const { vehicleUsagePurpose, vehicleType, vehicleSeat, effectiveDate } = useForm('auto');
  const asked = usePolicyPlanExtraInfoList(insurancePlan);
  const purposes = useExtraMetadataList(asked.find('VEHICLE_INSURANCE_AUTO_USAGE_PURPOSE'));
  const { data } = purposes;
  useEffect(() => {
    if (!data?.length) return;
    // The form is read through formOf at this moment and not from the render, so the effect
    // depends on the list alone. What findChosen finds in the new list wins, and otherwise the
    // first entry is taken.
    updateForm('auto', {
      vehicleUsagePurpose: findChosen(data, formOf('auto').vehicleUsagePurpose) ?? data[0],
    });
  }, [data]);

  const about = {
    usage_type: vehicleUsagePurpose?.name ?? '',
    vehicle_type: vehicleType?.name ?? '',
    number_of_seats: vehicleSeat?.name ?? '',
    insurerId: insurancePlan.insurerPlan.insurer_id,
    planId: insurancePlan.id,
  };
  const form = useVehicleForm({
    kind: 'auto',
    insurancePlan,
    isRenewal: type === 'renew',
    required: REQUIRED,
    needsWellFormedPlate: false,
    tellsPlate: true,
    onReady: (paymentAmount) => navigate('ISAutoConfirmationScreen', { insurancePlan, paymentAmount, type }),
  });
  const onPressContinue = () => {
    // Counted in whole days, as diff cuts off the rest: a start 23 hours from the usual one gives
    // 0 and is no other day, 24 hours give 1. Without a date this is false.
    const isOtherDay = !!effectiveDate && dayjs(effectiveDate).diff(form.cover.usualStart, 'day') !== 0;
    // Sent at each press, before goOn runs and whatever comes of it.
    logEvent('insurance_auto_complete_input_infor', {
      is_diff_default_date_effective_date: isOtherDay,
      ...about,
    });
    return form.goOn();
  };

  // Reached through a ref, so that back can stay the same function while it still runs the newest
  // closure, with the present choices in about.
  const leave = useLatest(() => {
    const { owner_name: vehicle_owner_name, vehicle_brand: _, ...texts } = form.typed.current;
    logEvent('insurance_auto_input_infor', { vehicle_owner_name, ...texts, ...about });
    goBack();
  });

  /** Lists without which nobody knows the premium: how to read them again. */
  const [unread, setUnread] = useState<Partial<Record<'types' | 'seats', () => void>>>({});
  // Makes one reporter per list. Called with a retry, it files the list as unread; called with
  // nothing, it stores undefined, which the filter below drops, so the list no longer counts as
  // unread.
  const tell = useCallback(
    (list: 'types' | 'seats') => (retry?: () => void) => setUnread((known) => ({ ...known, [list]: retry })),
    [],
  );
  // Made once, so that each picker gets the same onUnread in every render.
  const [tellTypes, tellSeats] = useMemo(() => [tell('types'), tell('seats')], [tell]);
  const retries = Object.values(unread).filter((retry) => !!retry);
  // A premium cannot finish loading while a list it depends on has failed. If both lists have
  // failed, one retry here calls both of theirs. A premium that is not loading passes through
  // unchanged.
  const premium =
    form.premium.isLoading && retries.length
      ? {
          ...form.premium,
          isLoading: false,
          isUnread: true,
          retry: async () => retries.forEach((retry) => retry()),
        }
      : form.premium;

  const types = useChoiceSheet((vehicleType: ExtraMetadata) => change({ vehicleType }));
  const seats = useChoiceSheet((vehicleSeat: ExtraMetadata) => change({ vehicleSeat }));
  // The purposes are looked up in the plan's extra information. If that has failed, its state and
  // retry stand in for theirs, since reading the purposes again would not help.
  const isUnread = asked.state === 'failed';
  return {
    form: { ...form, premium, goOn: onPressContinue },
    purposes: {
      options: (data ?? []).map(({ id, name }) => ({ id, name: name ?? '' })),
      chosenId: vehicleUsagePurpose?.id,
      onChoose: (id: string) => change({ vehicleUsagePurpose: data?.find((one) => one.id === id) }),
      state: isUnread ? asked.state : purposes.state,
      retry: isUnread ? asked.retry : purposes.retry,
    },
    types: {
      parentId: vehicleUsagePurpose?.id,
      open: types.open,
      picker: {
        ...types.picker,
        parentId: vehicleUsagePurpose?.id,
        planPolicyExtraInfo: asked.find('VEHICLE_INSURANCE_AUTO_TYPE'),
        onUnread: tellTypes,
      },
    },
    seats: {
      parentId: vehicleType?.id,
      open: seats.open,
      picker: {
        ...seats.picker,
        parentId: vehicleType?.id,
        planPolicyExtraInfo: asked.find('VEHICLE_INSURANCE_AUTO_SLOT'),
        onUnread: tellSeats,
      },
    },
    back: useCallback(() => leave.current(), [leave]),
  };
};
