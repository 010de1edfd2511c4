import { useMemo } from 'react';
import { useFocusedRead } from '../hooks';
import { navigate } from '../navigation';
import i18n, { t } from '../texts';
import { useLogEvent } from '../tracking';
import { fromCDN, fromSeparatedCDN } from '../utils/links';
import { readMissingPlans, useInsuranceVehiclePolicyPlans, type InsurancePlanOffer } from './catalogue';

/** The code of motorbike insurance; any other kind insures cars. */
const MOTORBIKE = 'IMB';

export const isMotorbikeCode = (code?: string | null) => code === MOTORBIKE;

const RULES = 'static/mavelo-apps-v2/insurrance/home/insurance-rule-2.pdf';

/** The rules, one document for every plan. */
export const useOpenInsuranceRules = (from_screen: string) => {
  const logEvent = useLogEvent();
  return () => {
    logEvent('insurance_click_regulations', { from_screen });
    navigate('ISPDFViewer', {
      title: t('insurance.products_screen.product_card.insurance_rule_title'),
      uri: fromCDN(RULES),
      canDownload: false,
    });
  };
};

/** What speaks for a plan, line by line; a plain text is one line. */
const linesOf = (description?: string | null): string[] => {
  if (!description) return [];
  try {
    const lines: unknown = JSON.parse(description);
    return Array.isArray(lines) ? lines.filter((line) => typeof line === 'string') : [description];
  } catch {
    return [description];
  }
};

export const iconOf = (type?: { icon?: string | null } | null) =>
  type?.icon ? fromSeparatedCDN(type.icon) : undefined;

/** Opens the form in which the offered plan is bought. */
export const useOpenInsurancePlan = () => {
  const logEvent = useLogEvent();
  return (insurancePlan: InsurancePlanOffer) => {
    const isMotorbike = isMotorbikeCode(insurancePlan.policy_type?.code);
    logEvent('insurance_choose_product', {
      insurance_product_type: isMotorbike ? 'moto_insurance' : 'auto_insurance',
    });
    navigate(isMotorbike ? 'ISMotorInputScreen' : 'ISAutoInputScreen', { insurancePlan });
  };
};

const byName = (one: InsurancePlanOffer, other: InsurancePlanOffer) =>
  (other.name ?? '').localeCompare(one.name ?? '', i18n.language);

/** The offers as product lists show them, each with what its card takes. */
export const useInsuranceProducts = () => {
  const offers = useInsuranceVehiclePolicyPlans();
  const products = useMemo(
    () =>
      offers.toSorted(byName).map((offer) => ({
        id: `${offer.id}-${offer.insurerPlan.insurer_id}`,
        offer,
        card: {
          name: offer.name ?? '',
          descriptions: linesOf(offer.description),
          insurerName: offer.insurerPlan.insurer?.name ?? '',
          premium: offer.insurerPlan.premium ?? undefined,
          iconUrl: iconOf(offer.policy_type),
        },
      })),
    [offers],
  );
  const { state, retry } = useFocusedRead(readMissingPlans);
  return { products, state, retry };
};
