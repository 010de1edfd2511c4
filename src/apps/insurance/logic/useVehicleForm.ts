import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { InsurancePlanOffer } from '@/core/insurance';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLatest } from '@/core/utils';
import { useSending, useVisits } from '@/core/hooks';
import { getInsuranceCalculatePremium } from '../api/purchase';
import { defaultStart, endOfCover, hasPassed } from './cover';
import {
  checkValidForm,
  FIELDS,
  getErrorMessage,
  sectionOf,
  type Field,
  type Section,
  type Texts,
} from './fields';
import { formOf, updateForm, useForm, yearsOf, type VehicleKind } from './kinds';
import { premiumInputOf, useInsuranceCalculatePremium } from './useInsuranceCalculatePremium';
import { useSections } from './useSections';

const WAYS_BACK = ['GO_BACK', 'POP'];

const ALL = Object.keys(FIELDS) as Field[];

/** The texts as the form keeps them; a first e-mail address is the customer's own. */
const keptTexts = (kind: VehicleKind) => {
  const form = formOf(kind);
  const texts = Object.fromEntries(ALL.map((field) => [field, form[FIELDS[field]] ?? ''])) as Texts;
  return { ...texts, email: texts.email || (store.getState().user?.email ?? '') };
};

interface Rules {
  kind: VehicleKind;
  insurancePlan: InsurancePlanOffer;
  /** The cover follows on an old one. */
  isRenewal: boolean;
  /** Texts that no purchase goes without, beside the vehicle's plate or engine number. */
  required: readonly Field[];
  /** Whether a malformed plate stops the form. */
  needsWellFormedPlate: boolean;
  /** Whether a malformed plate is told at all. */
  tellsPlate: boolean;
  /** Opens the confirmation. */
  onReady: (premium: number) => void;
}

/**
 * A purchase form. What is typed stands in its field alone until the field is left: a key redraws nothing else. Then
 * the form takes it, and outlives the app.
 */
export const useVehicleForm = ({ kind, insurancePlan, isRenewal, required, onReady, ...plate }: Rules) => {
  const form = useForm(kind);
  const [kept] = useState(() => keptTexts(kind));
  const texts = useRef(kept);
  const isTyped = useRef(false);
  const [errors, setErrors] = useState<Partial<Texts>>({});
  const rules = useLatest(plate);
  const sections = useSections<Section>();
  const { premium, state, retry, isChosen, isSettled } = useInsuranceCalculatePremium(
    kind,
    insurancePlan,
    form,
  );

  const save = useCallback(
    () =>
      updateForm(kind, Object.fromEntries(ALL.map((field) => [FIELDS[field], texts.current[field].trim()]))),
    [kind, texts],
  );
  const messageOf = useCallback(
    (field: Field) => {
      const text = texts.current[field];
      const isSilent = field === 'license_plates' && !rules.current.tellsPlate;
      return isSilent ? '' : getErrorMessage(field, text);
    },
    [texts, rules],
  );

  const textOf = useCallback((field: Field) => texts.current[field], [texts]);
  /** A message goes as soon as it is no longer true. */
  const handleInputChange = useCallback(
    (field: Field, text: string) => {
      isTyped.current = true;
      texts.current[field] = text;
      setErrors((earlier) => (earlier[field] && !messageOf(field) ? { ...earlier, [field]: '' } : earlier));
    },
    [texts, messageOf],
  );
  const handleInputBlur = useCallback(
    (field: Field) => {
      setErrors((earlier) => ({ ...earlier, [field]: messageOf(field) }));
      save();
    },
    [messageOf, save],
  );

  /** Without a plate nothing of it stays: else it would be sent. */
  const setIsUseLicensePlates = (isUseLicensePlates: boolean) => {
    if (!isUseLicensePlates) texts.current.license_plates = '';
    setErrors((earlier) => ({ ...earlier, license_plates: '', engine_number: '' }));
    save();
    updateForm(kind, { isUseLicensePlates });
  };

  // What was typed last is kept, too. Once the purchase is over its steps are closed in another way. A form that was only
  // looked at keeps nothing: the customer's own address may be another one next time.
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (isTyped.current && WAYS_BACK.includes(data.action.type)) save();
      }),
    [navigation, save],
  );

  // The start of a renewal that was given up is none for another vehicle. One that was chosen stands.
  useEffect(() => {
    if (!isRenewal && formOf(kind).isRenewed !== false)
      updateForm(kind, { effectiveDate: undefined, expiredDate: undefined, isRenewed: undefined });
  }, [kind, isRenewal]);

  const [usualStart, setUsualStart] = useState(() => defaultStart().toISOString());
  // An old form, a late renewal, or one that was left open over night would begin in the past.
  useVisits(
    useCallback(() => {
      if (hasPassed(formOf(kind).effectiveDate))
        updateForm(kind, { effectiveDate: undefined, expiredDate: undefined });
      setUsualStart(defaultStart().toISOString());
    }, [kind]),
  );
  const start = form.effectiveDate ?? usualStart;
  const chooseStart = (date: Date) =>
    updateForm(kind, {
      effectiveDate: date.toISOString(),
      expiredDate: endOfCover(date, yearsOf(kind, form)).toISOString(),
      isRenewed: isRenewal,
    });

  const [goOn, isGoingOn] = useSending(async () => {
    save();
    const { isUseLicensePlates } = form;
    const isValid = checkValidForm(texts.current, required, { isUseLicensePlates, ...plate });
    if (!isValid) {
      const isPlateMissing = isUseLicensePlates && !texts.current.license_plates.trim();
      const asked: Field[] = [...required, 'license_plates', 'engine_number'];
      const messages: Partial<Texts> = Object.fromEntries(asked.map((field) => [field, messageOf(field)]));
      if (isPlateMissing) messages.license_plates = getErrorMessage('license_plates', '');
      setErrors(messages);
      const hidden = isUseLicensePlates ? 'engine_number' : 'license_plates';
      const wrong = ALL.find((field) => messages[field] && field !== hidden);
      if (wrong) sections.reveal(sectionOf(wrong));
      return;
    }
    if (!isChosen) return showError(t('insurance.information_input.choose_vehicle'));
    const asked = premiumInputOf(kind, insurancePlan, form);
    const amount = premium ?? (await getInsuranceCalculatePremium(asked));
    if (amount === undefined) return showError(t('insurance.information_input.premium_unread'));
    return () => {
      const now = premiumInputOf(kind, insurancePlan, formOf(kind));
      // Whoever has chosen something else meanwhile sees its premium first.
      if (JSON.stringify(now) === JSON.stringify(asked)) onReady(amount);
    };
  });

  return {
    form,
    errors,
    sections,
    tell: (field: Field, message: string) => setErrors((earlier) => ({ ...earlier, [field]: message })),
    /** The texts as typed. */
    typed: texts,
    textOf,
    handleInputChange,
    handleInputBlur,
    setIsUseLicensePlates,
    cover: { start, end: endOfCover(start, yearsOf(kind, form)).toISOString(), usualStart, chooseStart },
    premium: {
      amount: premium,
      isLoading: isChosen && (!isSettled || state === 'loading'),
      isUnread: isChosen && isSettled && state === 'failed',
      retry,
    },
    goOn,
    isGoingOn,
  };
};

export type VehicleFormState = ReturnType<typeof useVehicleForm>;
