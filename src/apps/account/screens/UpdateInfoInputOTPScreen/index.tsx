import { setCompletedUpdatePhone } from '@/apps/stock/state';
import { navigate, useRouteParams } from '@/core/navigation';
import { updateUserInfo, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showSuccessToast } from '@/core/toast';
import { useLogUpdateProfileSuccess } from '@/core/tracking';
import { WOTPLayout } from '@/libs/ui';
import { useUpdatePhone } from '../../api/phone';
import { usePhoneDone } from '../../logic/usePhoneDone';

/** Verifies the customer's phone number by a code. */
export const UpdateInfoInputOTPScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { type, input } = useRouteParams('UpdateInfoInputOTPScreen');
  const updatePhone = useUpdatePhone();
  const endForHome = usePhoneDone();
  const logUpdateProfileSuccess = useLogUpdateProfileSuccess();

  const verify = async (token: string) => {
    const { data } = await updatePhone({ variables: { phone: input, token } });
    if (!data) return;
    dispatch(updateUserInfo(data.update_my_phone));
    dispatch(setCompletedUpdatePhone(true));
    logUpdateProfileSuccess({ info: 'phone', partner: 'mavelo' });
    if (endForHome()) return;
    navigate('UpdatePhoneScreen');
    showSuccessToast(
      t(type === 'verify_phone' ? 'update_info.phone_verify_success' : 'update_info.phone_success'),
    );
  };
  return (
    <WOTPLayout type="phone" input={input} onSubmit={verify} testIDScreen="update_info_input_otp_screen" />
  );
};
