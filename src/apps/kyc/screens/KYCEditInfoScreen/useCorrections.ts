import { useState } from 'react';
import { navigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setEditedKYCInfo, setEditKyc } from '@/core/state/slices/kyc';
import { useLogEvent } from '@/core/tracking';
import { checkUnderEighteen } from '../../logic/cardValidity';
import { compareChange, correctionsOf, type Corrections, type EditedField } from '../../logic/compareChange';
import { isDateAfterDate } from '../../logic/dates';

const capitals = (text: string) => text.toLocaleUpperCase('vi');

/** Keyboards add blanks and line breaks that nobody sees. */
const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Android's keyboard loses the word under way when the text changes behind it: typed texts get their capitals later. */
const inCapitals = (form: Corrections, read: Corrections): Corrections => {
  const settled = (field: EditedField) => {
    const text = tidy(form[field]);
    return text === tidy(read[field]) ? read[field] : capitals(text);
  };
  return { ...form, full_name: settled('full_name'), address: settled('address') };
};

/** Whether a date can't be right. */
const CHECKS: Partial<Record<EditedField, (date: string, form: Corrections) => boolean>> = {
  birthday: (date) => isDateAfterDate(date),
  idcard_issue_date: (date) => isDateAfterDate(date),
  idcard_expired_date: (date, { idcard_issue_date }) => isDateAfterDate(idcard_issue_date, date),
};

/** The customer's corrections of what was read. */
export const useCorrections = () => {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const read = correctionsOf(useAppSelector((state) => state.kyc));
  const [typed, setForm] = useState(read);
  const [errors, setErrors] = useState<Partial<Record<EditedField, boolean>>>({});
  const [isUnderEighteen, setIsUnderEighteen] = useState(false);

  const change = (field: EditedField) => (text: string) => {
    const value = field === 'idcard_issue_place' ? capitals(text) : text;
    setForm((now) => ({ ...now, [field]: value }));
    setErrors((now) => ({ ...now, [field]: CHECKS[field]?.(value, typed) }));
  };

  const capitalise = () => setForm((now) => inCapitals(now, read));

  const confirm = () => {
    const form = inCapitals(typed, read);
    const isTooYoung = checkUnderEighteen(form.birthday);
    setIsUnderEighteen(isTooYoung);
    if (isTooYoung) return;
    const fields = compareChange(read, form);
    const isEdited = fields.length > 0;
    if (isEdited) logEvent('edit_kyc_info', { fields });
    dispatch(setEditKyc(isEdited));
    dispatch(setEditedKYCInfo(isEdited ? form : undefined));
    navigate('KYCFaceIdGuide', {});
  };

  const isComplete = Object.values(typed).every(tidy) && !Object.values(errors).some(Boolean);
  return {
    form: typed,
    errors,
    change,
    capitalise,
    confirm,
    isComplete,
    isUnderEighteen,
    hideNotice: () => setIsUnderEighteen(false),
  };
};
