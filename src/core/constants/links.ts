/*
 * Builds the addresses the app opens outside itself: web pages, store entries, the fan page and
 * videos, some also as links into another app. Each is put together once from `Config`, when the
 * module loads, so a later change of a setting would not reach it.
 */
import { Platform } from 'react-native';
import { Config } from '../config';

const { WEB_SITE, VIDEO_SITE } = Config;

export const MAVELO_WEBPAGE_URL = WEB_SITE;
export const ABOUT_MAVELO_URL = `${WEB_SITE}/about`;
export const SUPPORT_URL = `${WEB_SITE}/ho-tro`;
export const WITHDRAW_DEPOSIT_GUIDE_URL = `${SUPPORT_URL}/dau-tu/huong-dan-nap-rut-tien-tai-mavelo/`;
export const INVEST_GUIDE_URL = `${SUPPORT_URL}/dau-tu/huong-dan-dau-tu-tren-mavelo/`;
export const BLOG_URL = `${WEB_SITE}/blog`;
/**
 * Starts with "?", so it fits only behind an address that has no query yet.
 */
export const BLOG_URL_QUERY_PARAMS = '?utm_source=Mavelo_App/';
export const FREE_FEE_BLOG = `${BLOG_URL}/tich-luy-tu-do-khong-lo-ve-phi/`;

export const ANDROID_APP_URL = `${Config.ANDROID_STORE}/store/apps/details?id=${Config.RN_APP_PACKAGE_NAME}`;
export const IOS_APP_URL = `${Config.IOS_STORE}/us/app/id${Config.IOS_APP_ID}`;

export const { FANPAGE_URL, MESSENGER_URL, DELETE_ACCOUNT_URL, FEEDBACK_URL } = Config;
export const FANPAGE_DEEPLINK_IOS = `fb://profile/${Config.FANPAGE_ID}`;
export const FANPAGE_DEEPLINK_ANDROID = `fb://page/${Config.FANPAGE_ID}`;
/**
 * Any platform other than iOS gets the Android form.
 */
export const FANPAGE_DEEPLINK = Platform.OS === 'ios' ? FANPAGE_DEEPLINK_IOS : FANPAGE_DEEPLINK_ANDROID;

const NEW_USER_GUIDE = `/playlist?list=${Config.NEW_USER_GUIDE_PLAYLIST_ID}`;
export const YOUTUBE_CHANNEL_URL = `${VIDEO_SITE}/channel/${Config.VIDEO_CHANNEL_ID}/featured`;
export const NEW_USER_GUIDE_URL = VIDEO_SITE + NEW_USER_GUIDE;
export const NEW_USER_GUIDE_DEEPLINK = `youtube://${VIDEO_SITE.replace(/^https?:\/\//, '')}${NEW_USER_GUIDE}`;
export const FAQ_URL = `${VIDEO_SITE}/watch?v=${Config.FAQ_VIDEO_ID}&list=${Config.FAQ_PLAYLIST_ID}&index=2`;
export const FAQ_DEEPLINK = `vnd.youtube://${Config.FAQ_VIDEO_ID}`;
