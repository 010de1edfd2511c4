import { inDong } from '../frame/dong.ts';
import type { Store } from '../frame/store.ts';
import { answerDocument } from '../savings/pdf.ts';
import { findChoice, type Code } from './choices.ts';
import { findInsurer, findPlan } from './plans.ts';
import { allPolicies, type Policy } from './policies.ts';

const LABELS: [Code, string][] = [
  ['VEHCILE_INSURANCE_DRIVER_NAME', 'Chủ xe'],
  ['COMMON_ADDRESS', 'Địa chỉ'],
  ['VEHICLE_INSURANCE_VEHICLE_BRAND', 'Hãng xe'],
  ['VEHICLE_INSURANCE_AUTO_USAGE_PURPOSE', 'Mục đích sử dụng'],
  ['VEHICLE_INSURANCE_AUTO_TYPE', 'Loại xe'],
  ['VEHICLE_INSURANCE_AUTO_SLOT', 'Số chỗ ngồi'],
  ['VEHICLE_INSURANCE_MOTOR_TYPE', 'Loại xe'],
  ['VEHICLE_INSURANCE_VIN_NUMBER', 'Số khung'],
  ['VEHICLE_INSURANCE_REGISTRATION_PLATE', 'Biển số xe'],
  ['VEHICLE_INSURANCE_ENGINE_NUMBER', 'Số máy'],
];

const ZONE = 'Asia/Ho_Chi_Minh';

/** "08:03 ngày 24/12/2026". */
const inVietnam = (time: number) => {
  const date = new Date(time);
  const hour = date.toLocaleTimeString('en-GB', { timeZone: ZONE, hour: '2-digit', minute: '2-digit' });
  return `${hour} ngày ${date.toLocaleDateString('en-GB', { timeZone: ZONE })}`;
};

const paragraphs = (policy: Policy) => [
  { text: 'GIẤY CHỨNG NHẬN BẢO HIỂM', size: 18 },
  { text: findPlan(policy.planId)?.name.vi ?? '', size: 13, above: 4 },
  { text: `Số giấy chứng nhận: ${policy.number}`, above: 20 },
  { text: `Doanh nghiệp bảo hiểm: ${findInsurer(policy.insurerId)?.name.vi}` },
  ...LABELS.filter(([code]) => policy.answers[code]).map(([code, label]) => {
    const answer = policy.answers[code];
    return { text: `${label}: ${findChoice(answer)?.name.vi ?? answer}` };
  }),
  { text: `Thời hạn bảo hiểm: ${inVietnam(policy.startsAt)} – ${inVietnam(policy.endsAt)}`, above: 20 },
  { text: `Phí bảo hiểm (đã gồm thuế): ${inDong(policy.premium)}` },
];

/** Answers a policy's certificate as a PDF document. */
export const serveCertificate = async (request: Request, store: Store) => {
  const { pathname } = new URL(request.url);
  const policy = allPolicies(store).find(({ document }) => document === pathname);
  if (!policy) return new Response(null, { status: 404 });
  return answerDocument(request, paragraphs(policy));
};
