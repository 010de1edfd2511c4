export const steps = {
  title: 'Open a Dragon Capital account',
  ekyc: 'Identity',
  more_info: 'Details',
  contract: 'Contract',
  steps_unread: 'the account opening steps',
  bank_not_confirmed:
    'The bank has not confirmed this account yet. Please check it, or try again in a few minutes.',
} as const;

export const opening = {
  mf_open_dc_intro: {
    title: 'Invest in funds directly at Dragon Capital',
    desc_1: 'The units are in your name at the fund manager',
    desc_2: 'Start with as little as 100,000 đ',
    desc_3: 'Follow them and place orders in Mavelo',
    desc_4: 'Money from sales goes straight to your bank account',
    note: 'You need your ID card and about 5 minutes. Opening an account is free. Mavelo sends your identity details to Dragon Capital.',
    open_account: 'Open an account',
  },
  mf_open_account_live_selfie: {
    description: 'Take a picture of your face, so that Dragon Capital can compare it with your ID card',
    take_picture: 'Take a picture',
    retake_picture: 'Take again',
    use_this_picture: 'Use this one',
    allow_camera: 'Allow the camera',
    no_camera: 'Mavelo needs the camera to take your picture.',
    not_taken: 'The photo was not taken. Please try again.',
    not_sent: 'Your picture was not sent. Please check the connection and try again.',
  },
  mf_open_dc_sign_contract: {
    loading: 'Dragon Capital is preparing your contract…',
    unread: 'the contract',
    agree: 'I have read the account contract and agree to it',
    continue: 'Sign the contract',
  },
  mf_open_dc_otp: {
    receive_content: 'Dragon Capital has sent the code for your signature to',
    new_code: 'Go back and sign again to get a new one.',
  },
  mf_open_dc_success: {
    title: 'Your account is ready',
    description: 'Your account number at Dragon Capital is <bold>{{accountId}}</bold>.',
    trading: 'Start investing',
  },
  mf_open_dc_waiting: {
    title: 'Your account is being reviewed',
    description: 'Dragon Capital is looking at your details. We will tell you as soon as there is a result.',
    understood: 'Got it',
  },
} as const;
