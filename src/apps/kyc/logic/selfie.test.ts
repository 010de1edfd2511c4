import type { FaceReport } from '@/platform/face-processor';
import { afterReport, isComplete, STARTED } from './selfie';

const after = (...reports: FaceReport[]) => reports.reduce(afterReport, STARTED);

test('the poses arrive in any order and stand as left, centre, right', () => {
  const taken = after(
    { stepID: 'center', base64: 'old' },
    { stepID: 'center', base64: 'c' },
    { stepID: 'right', base64: 'r' },
  );
  expect(taken).toMatchObject({ progress: 66, expected: 'left' });
  expect(isComplete(taken)).toBe(false);
  const complete = afterReport(taken, { stepID: 'left', base64: 'l' });
  expect(complete.images.map(({ image }) => image)).toEqual(['l', 'c', 'r']);
  expect(complete.progress).toBe(100);
  expect(isComplete(complete)).toBe(true);
});

test('a failure keeps what is taken; guidance clears it and takes nothing', () => {
  const failed = after({ stepID: 'center', base64: 'c' }, { error: true, code: 'ERROR_MANY_FACES_FOUND' });
  expect(failed).toMatchObject({
    error: 'kyc.kyc_face_id.kyc_error_many_faces',
    guidance: undefined,
    progress: 33,
    frame: 'failed',
  });
  const guided = afterReport(failed, { stepID: 'too_left', base64: 'x' });
  expect(guided).toMatchObject({
    error: undefined,
    guidance: 'kyc.kyc_face_id.step_3_desc_1',
    progress: 33,
    images: failed.images,
  });
});
