// The forum of our customers, and the assistant in the chat app.
export const communityContent = {
  'documents/configs/community': {
    enabled: true,
    preliveEnabled: true,
    discourse_cdn: '{origin}',
    chat_bot_username: 'mavelo.chat',
  },
  // Builds of another forum have no community.
  'documents/configs/discourse': { domain: '{origin}/forum' },
  'documents/configs/ai_chat': {
    introduction_guide_link: '{origin}/site/tro-ly-ai',
    auto_visit_introduction_screen: false,
    config_banner: { enabled: true, banner_url: 'static/mavelo-apps-v2/ai/ai-home-banner.png' },
    zalo_widget: {
      enabled: true,
      banner_url: 'static/mavelo-apps-v2/ai/zalo_oa_intro_bg_2.png',
      oa_url: '{origin}/chat-app/official-account',
    },
  },
  'realtime/ai_chat_feature_whitelist': { zalo: { enabled: false, members: [] } },
};
