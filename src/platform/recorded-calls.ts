export type RecordedCall = { service: string; call: string; values: unknown[] };

const KEPT = 500;

/** In a browser and in tests: what only an outside company would have heard, oldest first. */
export const recordedCalls: RecordedCall[] = [];

export const recordCall = (service: string, call: string, ...values: unknown[]) => {
  recordedCalls.push({ service, call, values });
  if (recordedCalls.length > KEPT) recordedCalls.shift();
};
