import { useEffect, type Ref } from 'react';
import { useAppSelector } from '@/core/state';
import type { ExtraMetadata } from '@/core/state/slices/insurance';
import { useTranslation } from '@/core/texts';
import type { BottomSheetRef } from '@/libs/ui';
import type { PolicyPlanExtraInfo } from '../../api/choices';
import { formOf, updateForm } from '../../logic/kinds';
import { seatsFor } from '../../logic/seats';
import { findChosen, useExtraMetadataList } from '../../logic/useExtraMetadataList';
import { ChoiceSheet } from './ChoiceSheet';

interface PickerProps {
  ref?: Ref<BottomSheetRef>;
  onSelect: (choice: ExtraMetadata) => void;
  /** The choice that these hang on. */
  parentId?: string;
  planPolicyExtraInfo?: PolicyPlanExtraInfo;
  /** Is given how to read the list again when that has failed, and nothing once it is there. */
  onUnread: (retry?: () => void) => void;
}

/** The types of car for the chosen purpose. One that is chosen stands as long as there is still such a type. */
export const ISAutoTypePicker = ({ ref, onSelect, parentId, planPolicyExtraInfo, onUnread }: PickerProps) => {
  const { t } = useTranslation();
  const choices = useExtraMetadataList(planPolicyExtraInfo, { parentId, isDependent: true });
  const chosen = useAppSelector(({ insurance }) => insurance.autoInsuranceInformation.vehicleType);
  const { data, state, retry } = choices;
  useEffect(() => onUnread(state === 'failed' ? retry : undefined), [onUnread, state, retry]);
  useEffect(() => {
    if (data?.length)
      updateForm('auto', { vehicleType: findChosen(data, formOf('auto').vehicleType) ?? data[0] });
  }, [data]);
  return (
    <ChoiceSheet
      ref={ref}
      title={t('insurance.information_input.vehicle_type_placeholder')}
      choices={choices}
      chosen={chosen}
      onSelect={onSelect}
    />
  );
};

/** The numbers of seats that the chosen type of car can have. */
export const ISAutoSeatPicker = ({ ref, onSelect, parentId, planPolicyExtraInfo, onUnread }: PickerProps) => {
  const { t } = useTranslation();
  const choices = useExtraMetadataList(planPolicyExtraInfo, { parentId, isDependent: true });
  const chosen = useAppSelector(({ insurance }) => insurance.autoInsuranceInformation.vehicleSeat);
  const hasChanged = useAppSelector(({ insurance }) => insurance.changedDefaultAutoInformationInput);
  const { data, state, retry } = choices;
  useEffect(() => onUnread(state === 'failed' ? retry : undefined), [onUnread, state, retry]);
  useEffect(() => {
    if (!data?.length) return;
    updateForm('auto', { vehicleSeat: seatsFor(data, formOf('auto').vehicleSeat, hasChanged) });
  }, [data, hasChanged]);
  return (
    <ChoiceSheet
      ref={ref}
      title={t('insurance.information_input.number_of_seats_placeholder')}
      choices={choices}
      chosen={chosen}
      onSelect={onSelect}
    />
  );
};
