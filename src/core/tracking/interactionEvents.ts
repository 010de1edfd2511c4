import { useCallback } from 'react';
import { eventWith, pick, plainEvent } from './eventHooks';
import { useLogEvent } from './fanOut';
import type { EventParams } from './services';

const TAP_KEYS = ['screen_name', 'label', 'type', 'button_id'] as const;

export type UserTap = { [Key in (typeof TAP_KEYS)[number]]?: unknown } & {
  /** More parameters; they win over those of the same name. */
  extraParams?: EventParams;
};

export const useLogUserTap = () => {
  const logEvent = useLogEvent();
  return useCallback(
    ({ extraParams, ...tap }: UserTap) => logEvent('user_tap', { ...pick(tap, TAP_KEYS), ...extraParams }),
    [logEvent],
  );
};

export const useLogStartChat = eventWith('start_chat', ['screen', 'freshchat_id', 'location']);
export const useLogSendChat = eventWith('send_chat', ['screen', 'freshchat_id']);
export const useLogReadVisit = plainEvent('read_visit');

export const useLogStartRecommendation = plainEvent('start_recommendation');
export const useLogSkipRecommendation = plainEvent('skip_recommendation');
export const useLogSubmitRecommendation = plainEvent('submit_recommendation');
export const useLogRestartRecommendation = plainEvent('restart_recommendation');
export const useLogExitRecommendation = plainEvent('exit_recommendation');
export const useLogViewRecommendation = eventWith('view_recommendation', [
  'product_id',
  'product_name',
  'product_type',
]);

export const useLogSignContract = eventWith('sign_contract', ['ip_address']);
export const useLogTapSupportIcon = eventWith('tap_support_icon', ['screen_name']);
export const useLogViewSupportArticle = eventWith('view_support_article', ['screen_name', 'title', 'url']);
export const useLogUpdateProfileSuccess = eventWith('update_profile_success', ['info', 'partner']);
export const useLogTapBanner = eventWith('tap_banner', ['image_url', 'position', 'url']);
export const useLogReceivedErrors = eventWith('received_errors', ['error_message', 'screen_name']);
export const useLogReceivedBankVerify = eventWith('received_bank_verify', [
  'account_name',
  'account_no',
  'bank_name',
  'error_message',
  'verified',
  'ip_address',
]);
export const useLogViewItemListing = eventWith('view_item_listing', ['product_type']);
