export const invitation = {
  referral: {
    message_sharing:
      '{{name}} invites you to save with Mavelo. Sign up with this link and start saving, and you both get a reward:',
    details_of_terms: 'Read the terms',
  },
  side_menu: { invite: 'Invite friends' },
  referral_screen: {
    info_card: {
      invite_friend: 'Invite friends',
      history: 'History',
      referral_code: 'Referral code',
      referral_link: 'Referral link',
      share_link: 'Share the link via',
      other_app: 'Another app',
      sms: 'Text message',
      copy: 'Copy',
      copied: 'Copied',
    },
    policy: {
      title: 'A reward for both of you',
      policy_1: {
        title: 'You get up to 100,000 đ',
        description:
          '<boldGreen>50,000 đ</boldGreen> after 7 days and <boldGreen>50,000 đ</boldGreen> after 37 days, counted from your friend’s first savings.',
      },
      policy_3: {
        title: 'Your friend gets 50,000 đ',
        description: 'And a <boldGreen>better rate</boldGreen> if they begin with 3-month savings.',
      },
      cta: 'Read the rules',
    },
    contact: {
      invite: 'Invite',
      see_all: 'See all',
      allow_permission: {
        title: 'Invite from your contacts',
        description:
          'Allow access to your contacts to see who doesn’t use Mavelo yet. Their names and numbers are sent to Mavelo, only to find your friends.',
        cta: 'Allow access',
        allow_android: {
          header: 'Allow access to contacts',
          step_1: {
            title: 'Open the settings',
            description: 'Press “Open settings” below to get to Mavelo’s page.',
          },
          step_2: {
            title: 'Choose Permissions',
            description: 'On the app’s page, choose “Permissions”, then “Contacts”.',
          },
          step_3: { title: 'Choose Allow', description: 'Choose “Allow” and come back to Mavelo.' },
        },
        allow_ios: {
          header: 'Allow access to contacts',
          title: 'Turn Contacts on in Settings',
          description: 'Press “Open settings” below, turn “Contacts” on and come back to Mavelo.',
          cta: 'Open settings',
        },
      },
    },
    step: {
      title: 'Three steps to your reward',
      step_1: {
        title: 'Send an invitation',
        action_1: {
          title: 'Share your link',
          description: 'Send your referral link by text message or any other app.',
        },
        action_2: { title: 'Or share your code', description: 'Your referral code is your phone number.' },
      },
      step_2: {
        title: 'Your friend starts saving',
        action_1: {
          title: 'Sign up',
          description: 'Your friend installs Mavelo and signs up with a phone number.',
        },
        action_2: { title: 'Enter the code', description: 'They enter your code right after signing up.' },
        action_3: {
          title: 'Save for the first time',
          description:
            'They verify their identity, sign the contract and pay in. Savings at Kafi don’t count.',
        },
      },
      step_3: {
        title: 'You both get a reward',
        action_1: {
          title: 'The reward comes after 7 days',
          description: 'Each of you gets 50,000 đ in the reward balance.',
        },
        action_2: { title: 'One more for you', description: 'You get another 50,000 đ after 37 days.' },
        action_3: {
          title: 'Follow every friend',
          description: 'Press “History” to see who has started and what you earned.',
        },
        action_4: { title: 'Use the reward', description: 'It pays a part of your next savings.' },
      },
    },
  },
  friend_not_registered: {
    title: 'Invite from your contacts',
    place_holder: 'Find a name or phone number',
    contacts: 'your contacts',
    empty: 'There is nobody else in your contacts to invite.',
    not_found: 'Nobody matches.',
  },
  invite_friend: {
    title: 'Invite friends and both get a reward',
    description: 'Send your link to friends. When they start saving, you both get a reward.',
    invite_friend: 'Invite friends',
    share_invite_link: 'Send your referral link.',
    invite_code: 'Referral code',
    invite_link: 'Referral link',
    verified: 'Your friend starts saving',
    verify_condition: 'Your friend signs up, verifies their identity and pays in.',
    double_reward: 'You both get a reward',
    double_reward_description: 'It arrives in both your reward balances from the 7th day on.',
    you_receive: 'You get up to',
    you_receive_up_to: '100,000 đ',
    your_friend_receive: 'Your friend gets',
    your_friend_receive_up_to: '50,000 đ',
  },
  policy: { terms_of_inviting_friends: 'Rules of inviting friends' },
  referral_term: {
    title: 'Rules of the programme',
    reward: {
      referred: 'What an invited friend gets',
      referred_description: 'They get 50,000 đ, and a better rate if they begin with 3-month savings.',
      referred_description_new:
        'A reward of 50,000 đ, and a better rate if they begin to save with this product:',
    },
    term: 'Terms',
    term1: 'The invited friend is a new customer who has never saved or invested with Mavelo.',
    term2:
      'The referral code must be entered before the first savings or investment, and can’t be changed afterwards. A gift that was claimed counts as savings.',
    term3: 'Every customer can be invited by one person only.',
    term4:
      'The person who invited gets 50,000 đ after 7 days and 50,000 đ after 37 days, and the friend gets 50,000 đ after 7 days, counted from the friend’s first savings. Those at Kafi don’t count.',
    term5:
      'The first savings count once the friend is verified and has saved at least 200,000 đ. If the friend deletes the account, rewards that are still to come end.',
    term6:
      'Rewards are for saving and investing with Mavelo. They can’t be used at partners such as Kafi and Dragon Capital, or withdrawn as cash directly.',
    term7: 'Rewards that are not used are taken back on the expiry date shown under Rewards.',
    violate: 'Abuse',
    violate_title: 'When we find abuse, the accounts involved get no further rewards.',
    violate_description: 'These count as abuse:',
    violate1: 'Inviting yourself with several accounts.',
    violate2: 'Signing up with someone else’s details or documents.',
  },
};
