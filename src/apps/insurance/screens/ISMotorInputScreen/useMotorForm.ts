/*
 * Feeds the motorbike input screen with the shared vehicle form, the list of types and a choice of
 * one to three years. Type and duration live in the 'motor' form of the store, while the typed
 * texts are read from form.typed. The chosen type decides how the licence plate is treated: only
 * an electric motorbike needs a well-formed one, so a change of type also settles the plate's
 * message anew.
 */
import { useCallback, useEffect, useState } from 'react';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { getErrorMessage, type Field } from '../../logic/fields';
import { formOf, updateForm, useForm } from '../../logic/kinds';
import {
  findChosen,
  useExtraMetadataList,
  usePolicyPlanExtraInfoList,
} from '../../logic/useExtraMetadataList';
import { useVehicleForm } from '../../logic/useVehicleForm';

const REQUIRED: readonly Field[] = ['owner_name', 'permanent_address', 'chassis_number', 'email'];

/** `text` is what the events say. */
const DURATIONS = [
  { id: '1', duration: 1, name: 'insurance.information_input.one_year', text: '1 year' },
  { id: '2', duration: 2, name: 'insurance.information_input.two_years', text: '2 years' },
  { id: '3', duration: 3, name: 'insurance.information_input.three_years', text: '3 years' },
] as const;

/** The types of motorbike. The first one is chosen until the customer chooses; a renewal keeps the old policy's. */
const useTypes = () => {
  const { insurancePlan, type } = useRouteParams('ISMotorInputScreen');
  const asked = usePolicyPlanExtraInfoList(insurancePlan);
  const choices = useExtraMetadataList(asked.find('VEHICLE_INSURANCE_MOTOR_TYPE'));
  const { data } = choices;
  // Settled at the first render, before the effect below fills in a type. Worked out later, it
  // would also be true for a renewal that brought no type, and the customer could not choose one.
  const [isKept] = useState(() => type === 'renew' && !!formOf('motor').vehicleType);
  useEffect(() => {
    // The type in the form is looked for in the fresh list, and the first entry is stored when
    // findChosen has no match. An empty list changes nothing.
    if (data?.length)
      updateForm('motor', { vehicleType: findChosen(data, formOf('motor').vehicleType) ?? data[0] });
  }, [data]);
  // The list of types hangs on the plan's extra information, so a failure there is the one to show
  // and to retry.
  const isUnread = asked.state === 'failed';
  return {
    list: data ?? [],
    state: isUnread ? asked.state : choices.state,
    retry: isUnread ? asked.retry : choices.retry,
    isKept,
  };
};

export const useMotorForm = () => {
  const logEvent = useLogEvent();
  const { t } = useTranslation();
  const { insurancePlan, type } = useRouteParams('ISMotorInputScreen');
  const { vehicleType, duration } = useForm('motor');
  const types = useTypes();
  // Electric is told by name, not by id: the name from the list must equal this text in the
  // current language.
  const electric = t('insurance.information_input.electric_motor');
  const isElectric = vehicleType?.name === electric;
  const form = useVehicleForm({
    kind: 'motor',
    insurancePlan,
    isRenewal: type === 'renew',
    required: REQUIRED,
    needsWellFormedPlate: isElectric,
    tellsPlate: isElectric,
    onReady: (paymentAmount) => navigate('ISMotorConfirmationScreen', { insurancePlan, paymentAmount, type }),
  });

  const onChooseMotorType = (id: string) => {
    const chosen = types.list.find((one) => one.id === id);
    const plate = form.typed.current.license_plates;
    // Asks chosen and not isElectric, which still belongs to the type before this press. An empty
    // plate brings no message here, and the empty text clears an old one, as when the customer
    // goes from electric to another type.
    const isChecked = form.form.isUseLicensePlates && chosen?.name === electric && !!plate;
    form.tell('license_plates', isChecked ? getErrorMessage('license_plates', plate) : '');
    updateForm('motor', { vehicleType: chosen });
  };

  // Kept in a ref so that back stays the same function and still reports the latest type and
  // duration.
  const leave = useLatest(() => {
    const { owner_name: vehicle_owner_name, vehicle_brand: _, ...texts } = form.typed.current;
    // Type and duration fall back on fixed texts when the form holds none. A duration of 2 goes
    // out as '2 years', untranslated, so the events read alike in each language.
    logEvent('insurance_moto_input_infor', {
      vehicle_owner_name,
      ...texts,
      vehicle_type: vehicleType?.name ?? '<=50cc',
      insurance_period: DURATIONS.find((one) => one.duration === duration)?.text ?? '1 year',
      insurerId: insurancePlan.insurerPlan.insurer_id,
      planId: insurancePlan.id,
    });
    goBack();
  });

  return {
    form,
    types: {
      options: types.list.map(({ id, name }) => ({ id, name: name ?? '' })),
      chosenId: vehicleType?.id,
      disabled: types.isKept,
      onChoose: onChooseMotorType,
      state: types.state,
      retry: types.retry,
    },
    durations: {
      options: DURATIONS.map(({ id, name }) => ({ id, name: t(name) })),
      chosenId: String(duration ?? 1),
      // The buttons know ids as text, the store a number: '2' is stored as 2, and String turns it
      // back for chosenId, where a missing duration counts as 1.
      onChoose: (id: string) => updateForm('motor', { duration: Number(id) }),
    },
    back: useCallback(() => leave.current(), [leave]),
  };
};
