import { eventWith, plainEvent } from './eventHooks';

export const useLogOpenApp = plainEvent('open_app');
export const useLogStartSignUp = plainEvent('begin_sign_up');
export const useLogSignUpSuccess = eventWith('sign_up_success', ['method', 'ip_address']);
export const useLogInputReferralCode = eventWith('input_referral_code', ['status', 'referrer_code']);
export const useLogApplyReferralCode = eventWith('apply_referral', ['ref_code', 'use_deeplink', 'location']);
export const useLogLoginSuccess = eventWith('login_success', ['method', 'ip_address']);
export const useLogLogout = plainEvent('log_out');
