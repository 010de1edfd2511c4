import { checkOutcomeOf, signatureIn } from './pageOutcomes';

test.each([
  ['https://a.example/completed/manual/1?x=1', 'MANUAL'],
  ['https://a.example/completed/approved', 'APPROVED'],
  ['https://a.example/completed/rejected', 'REJECTED'],
  ['https://a.example/completed', undefined],
])('%s ends the check as %s', (address, outcome) => {
  expect(checkOutcomeOf(address)).toBe(outcome);
});

test.each([
  ['https://a.example/ket-qua?ref=1&ekyc_id=123&z=2', '123'],
  ['https://a.example/ket-qua?ekyc_id=123&z=2', '123'],
  ['https://a.example/ket-qua?ekyc_id=', undefined],
  ['https://a.example/ket-qua?ref=1', undefined],
  ['https://a.example/ky?ekyc_id=123', undefined],
])('%s tells of the signature %s', (address, id) => {
  expect(signatureIn(address)).toBe(id);
});
