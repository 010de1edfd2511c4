// Start-up, sign-in, PIN and identity check.
export const identityContent = {
  'documents/configs/notify_new_version': { android_latest_version: '1.0.0', app_latest_version: '1.0.0' },
  'documents/configs/welcome_screen': {
    wcimg_1: '{origin}/static/mavelo-apps-v2/welcome/wc_1.png',
    wcimg_2: '{origin}/static/mavelo-apps-v2/welcome/wc_2.png',
    wcimg_3: '{origin}/static/mavelo-apps-v2/welcome/wc_3.png',
  },
  'documents/configs/zlp': {
    enable_flag: true,
    whitelist: [],
    supports: {
      support_1: '{origin}/site/wallet/so-du-sinh-loi',
      support_2: '{origin}/site/wallet/tra-lai',
      support_3: '{origin}/site/wallet/cach-tinh-lai',
      support_4: '{origin}/site/wallet/nap-tien',
      support_5: '{origin}/site/wallet/rut-tien',
      support_6: '{origin}/site/wallet/lien-he',
    },
  },
  'documents/configs/pin_code': { enabled_pin6_new_user: true, enabled_pin6_existing_user: false },
  'documents/configs/kyc': {
    enabled_edit_kyc: true,
    issued_places: [
      'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
      'Cục Cảnh sát đăng ký quản lý cư trú và dữ liệu quốc gia về dân cư',
      'Bộ Công an',
    ],
    fallback: false,
  },
  // Texts that replace shipped ones without a release.
  'realtime/lang/vi': null,
  'realtime/lang/en': null,
  'realtime/rodizo_withdrawal_whitelist': { is_enabled: false, members: [] },
  'realtime/rodizo_feature_whitelist': null,
  'realtime/new_pin_code_whitelist': { is_enabled: false, members: [] },
  'remote-config': {},
};
