import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  home: {
    hello: 'Hello,',
    show: 'Show',
    hide: 'Hide',
    balance_unknown: 'Your balance could not be loaded. Pull down to try again.',
    without: {
      funds: 'Without your funds at Dragon Capital, if any.',
      savings: 'Without your Kafi savings, if any.',
      both: 'Without your funds at Dragon Capital and your Kafi savings, if any.',
    },
    so_far: 'So far',
    invested_card_title: 'Total assets',
    not_invested_card_title: 'Start investing',
    not_invested_card_description: 'Choose your first product and begin with a few hundred thousand dong.',
    invite_friend: 'Invite friends to save with you and earn rewards.',
    loss_invite_friend: 'Invite friends to save with you and earn more rewards.',
    invite: 'Invite now',
    bonus_received: 'Rewards received',
    bonus_received_description: 'All rewards from the friends you have invited',
  },
} satisfies Translated<typeof vi>;
