import { BANK_ACCOUNT, MIN_REMAINING, PARTNER_CODES } from '../../fund-partner/partner.ts';

export const fundPartnerContent = {
  'documents/configs/mf_dc_white_list': { is_enable: false, user_ids: [], applied_from: null },
  'documents/configs/mf_dc_config': {
    show_dc_assets_when_mavelo_mf_inactive: false,
    asset_codes: PARTNER_CODES,
    dc_bank_transfer_info: [{ bankFullName: BANK_ACCOUNT.dest_bank_name, bankName: 'BIDV' }],
    remaining_config: Object.fromEntries(
      PARTNER_CODES.map((code) => [code, { min_remaining: MIN_REMAINING }]),
    ),
  },
};
