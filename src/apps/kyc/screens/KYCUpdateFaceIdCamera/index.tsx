import { useRouteParams } from '@/core/navigation';
import { SelfieCamera } from '../../components/SelfieCamera';
import { useSelfie } from '../../logic/useSelfie';
import { useUpdateSelfie } from './useUpdateSelfie';

/** Only the selfie is taken again. */
export const KYCUpdateFaceIdCamera = () => {
  const { useAsTemplate } = useRouteParams('KYCUpdateFaceIdCamera');
  const { submit, prepare } = useUpdateSelfie(useAsTemplate);
  const selfie = useSelfie(submit, prepare);
  return (
    <SelfieCamera
      selfie={selfie}
      useAsTemplate={useAsTemplate}
      testIDScreen="kyc_update_face_id_camera_screen"
    />
  );
};
