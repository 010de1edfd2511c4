import { BLOG_URL, SUPPORT_URL } from '@/core/constants';

export const GROUP_NAME_MAX_LENGTH = 30;

const ARTICLE = `${BLOG_URL}/tat-tan-tat-ve-tich-luy-nhom-tai-mavelo/`;

/** What the group's menu explains: the campaign's rules, how to take part, and questions. */
export const GROUP_OPTIONS_LINK = [
  `${ARTICLE}#The_le_chuong_trinh`,
  `${ARTICLE}#Huong_dan_tham_gia`,
  `${ARTICLE}#Cau_hoi_thuong_gap`,
] as const;

export const HELP_LINK = `${SUPPORT_URL}/danh-muc/tich-luy-nhom/`;
