import { useRouteParams } from '@/core/navigation';
import { SelfieCamera } from '../../components/SelfieCamera';
import { useSelfie } from '../../logic/useSelfie';
import { useSubmitKYC } from './useSubmitKYC';

/** The selfie of a first identity check. */
export const KYCFaceIdCamera = () => {
  const params = useRouteParams('KYCFaceIdCamera');
  const selfie = useSelfie(useSubmitKYC(params));
  return (
    <SelfieCamera
      selfie={selfie}
      useAsTemplate={params.useAsTemplate}
      testIDScreen="kyc_face_id_camera_screen"
    />
  );
};
